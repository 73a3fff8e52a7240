// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TournamentDefence, and through its static members the table itself.</summary>
public sealed class ConfTournamentDefence : ConfTable<ConfTournamentDefence, int>, IKeyedRow<ConfTournamentDefence, int>
{
    public int sn;
    public int winRate;
    public string defenceLevel = "";
    public int defenceScore;
    public int extraDefence;
    public float para1;

    public ConfTournamentDefence()
    {
    }

    public ConfTournamentDefence(
        int sn, int winRate, string defenceLevel, int defenceScore, int extraDefence, float para1)
    {
        this.sn = sn;
        this.winRate = winRate;
        this.defenceLevel = defenceLevel;
        this.defenceScore = defenceScore;
        this.extraDefence = extraDefence;
        this.para1 = para1;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfTournamentDefence row) => row.sn;

    public static ConfTournamentDefence Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat());
}
