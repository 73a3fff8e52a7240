// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table SpecialAttack, and through its static members the table itself.</summary>
public sealed class ConfSpecialAttack : ConfTable<ConfSpecialAttack, int>, IKeyedRow<ConfSpecialAttack, int>
{
    public int sn;
    public string specialTeamTitle = "";
    public string specialTeamName = "";
    public string tipsTeam = "";
    public string tipsColor = "";
    public int type1;
    [RefersTo(typeof(ConfClass))] public int[] par1 = [];
    public int type2;
    [RefersTo(typeof(ConfRelation))] public int[] par2 = [];
    public int type3;
    public int[] par3 = [];
    public int type4;
    public int[] par4 = [];

    public ConfSpecialAttack()
    {
    }

    public ConfSpecialAttack(
        int sn, string specialTeamTitle, string specialTeamName, string tipsTeam, string tipsColor, int type1, int[] par1, int type2,
        int[] par2, int type3, int[] par3, int type4, int[] par4)
    {
        this.sn = sn;
        this.specialTeamTitle = specialTeamTitle;
        this.specialTeamName = specialTeamName;
        this.tipsTeam = tipsTeam;
        this.tipsColor = tipsColor;
        this.type1 = type1;
        this.par1 = par1;
        this.type2 = type2;
        this.par2 = par2;
        this.type3 = type3;
        this.par3 = par3;
        this.type4 = type4;
        this.par4 = par4;
    }

    public static int ColumnCount => 13;

    public static int KeyOf(ConfSpecialAttack row) => row.sn;

    public static ConfSpecialAttack Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray());
}
