namespace Tessaroon.Server;

/// <summary>All that the officers of an alliance decide about it.</summary>
public sealed record AllianceSettings
{
    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    /// <summary>Only members are sent it.</summary>
    public string Notice { get; init; } = "";

    /// <summary>A row of <see cref="ConfAllianceFlag"/>, like <see cref="Sign"/>.</summary>
    public int Cloth { get; init; } = AllianceRows.FirstCloth;

    public int Sign { get; init; } = AllianceRows.NoSign;

    public int Language { get; init; } = AllianceRows.AnyLanguage;

    public IReadOnlyList<int> Labels { get; init; } = [];

    public bool NeedsRequest { get; init; }

    public int NeededMedals { get; init; }

    public bool GoesToWar { get; init; } = true;
}
