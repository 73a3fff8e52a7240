// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceBoss, and through its static members the table itself.</summary>
public sealed class ConfAllianceBoss : ConfTable<ConfAllianceBoss, int>, IKeyedRow<ConfAllianceBoss, int>
{
    public int sn;
    public int challengeOrder;
    public int star;
    public int difficultyInc;
    public int energy;
    public int battlefield;
    [RefersTo(typeof(ConfLevelData))] public int LevelDataId;
    public int specialDrop;
    [RefersTo(typeof(ConfItem))] public int specialDropShow;
    public int winDrop5;
    public int winDrop4;
    public int winDrop3;
    public int winDrop2;
    public int winDrop1;
    public int loseDrop4;
    public int loseDrop3;
    public int loseDrop2;
    public int loseDrop1;

    public ConfAllianceBoss()
    {
    }

    public ConfAllianceBoss(
        int sn, int challengeOrder, int star, int difficultyInc, int energy, int battlefield, int LevelDataId, int specialDrop,
        int specialDropShow, int winDrop5, int winDrop4, int winDrop3, int winDrop2, int winDrop1, int loseDrop4, int loseDrop3,
        int loseDrop2, int loseDrop1)
    {
        this.sn = sn;
        this.challengeOrder = challengeOrder;
        this.star = star;
        this.difficultyInc = difficultyInc;
        this.energy = energy;
        this.battlefield = battlefield;
        this.LevelDataId = LevelDataId;
        this.specialDrop = specialDrop;
        this.specialDropShow = specialDropShow;
        this.winDrop5 = winDrop5;
        this.winDrop4 = winDrop4;
        this.winDrop3 = winDrop3;
        this.winDrop2 = winDrop2;
        this.winDrop1 = winDrop1;
        this.loseDrop4 = loseDrop4;
        this.loseDrop3 = loseDrop3;
        this.loseDrop2 = loseDrop2;
        this.loseDrop1 = loseDrop1;
    }

    public static int ColumnCount => 18;

    public static int KeyOf(ConfAllianceBoss row) => row.sn;

    public static ConfAllianceBoss Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
