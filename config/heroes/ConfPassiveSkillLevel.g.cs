// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table PassiveSkillLevel, and through its static members the table itself.</summary>
public sealed class ConfPassiveSkillLevel : ConfTable<ConfPassiveSkillLevel, int>, IKeyedRow<ConfPassiveSkillLevel, int>
{
    public int sn;
    public int breakExp;
    public int levelupExp;

    public ConfPassiveSkillLevel()
    {
    }

    public ConfPassiveSkillLevel(
        int sn, int breakExp, int levelupExp)
    {
        this.sn = sn;
        this.breakExp = breakExp;
        this.levelupExp = levelupExp;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfPassiveSkillLevel row) => row.sn;

    public static ConfPassiveSkillLevel Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
