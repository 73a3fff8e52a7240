namespace Tessaroon.Server;

/// <summary>The player reads another language from now on.</summary>
public sealed record LanguageChosen : IDeed;
