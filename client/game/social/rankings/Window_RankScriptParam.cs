namespace Tessaroon.Client;

/// <summary>Opens <see cref="Window_RankScript"/> for a caller that has the <see cref="RankType"/> as a number.</summary>
public record struct Window_RankScriptParam(int rankType);
