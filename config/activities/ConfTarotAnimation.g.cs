// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TarotAnimation, and through its static members the table itself.</summary>
public sealed class ConfTarotAnimation : ConfTable<ConfTarotAnimation, int>, IKeyedRow<ConfTarotAnimation, int>
{
    public int sn;
    public int roundNum;

    public ConfTarotAnimation()
    {
    }

    public ConfTarotAnimation(
        int sn, int roundNum)
    {
        this.sn = sn;
        this.roundNum = roundNum;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfTarotAnimation row) => row.sn;

    public static ConfTarotAnimation Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt());
}
