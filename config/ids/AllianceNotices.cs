namespace Tessaroon.Config;

/// <summary>Keys of <see cref="ConfAllianceNotice"/> whose lines list who has done most.</summary>
public static class AllianceNotices
{
    public const string TitanAttacker = "TitanAttacker";
    public const string WarAttacker = "WarAttacker";
}
