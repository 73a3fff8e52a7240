namespace Tessaroon.Config;

/// <summary>The column holds keys of <see cref="ConfKey"/>.</summary>
public sealed class TextKeyAttribute : LinkAttribute;
