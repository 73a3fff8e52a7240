// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Human, and through its static members the table itself.</summary>
public sealed class ConfHuman : ConfTable<ConfHuman, int>, IKeyedRow<ConfHuman, int>
{
    public int sn;
    public int exp;
    public int pveEnergy;
    public int teamCost;
    public int sendGem;
    public int sendPveEnergy;
    public int sendTokenId;
    public int sendTokenNum;
    public int Maxherocap;

    public ConfHuman()
    {
    }

    public ConfHuman(
        int sn, int exp, int pveEnergy, int teamCost, int sendGem, int sendPveEnergy, int sendTokenId, int sendTokenNum, int Maxherocap)
    {
        this.sn = sn;
        this.exp = exp;
        this.pveEnergy = pveEnergy;
        this.teamCost = teamCost;
        this.sendGem = sendGem;
        this.sendPveEnergy = sendPveEnergy;
        this.sendTokenId = sendTokenId;
        this.sendTokenNum = sendTokenNum;
        this.Maxherocap = Maxherocap;
    }

    public static int ColumnCount => 9;

    public static int KeyOf(ConfHuman row) => row.sn;

    public static ConfHuman Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
