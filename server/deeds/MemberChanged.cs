namespace Tessaroon.Server;

/// <summary>What an alliance sees of its member is new: name, looks, level, medals or rank.</summary>
public sealed record MemberChanged : IDeed;
