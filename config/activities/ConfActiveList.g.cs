// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ActiveList, and through its static members the table itself.</summary>
public sealed class ConfActiveList : ConfTable<ConfActiveList, int>, IKeyedRow<ConfActiveList, int>
{
    public int sn;
    public string icon = "";
    public string btnImage = "";
    public string exBtnImage = "";
    public string name = "";
    public string backColor = "";
    public int storyStart;
    public int storyEnd;
    public string effect = "";

    public ConfActiveList()
    {
    }

    public ConfActiveList(
        int sn, string icon, string btnImage, string exBtnImage, string name, string backColor, int storyStart, int storyEnd,
        string effect)
    {
        this.sn = sn;
        this.icon = icon;
        this.btnImage = btnImage;
        this.exBtnImage = exBtnImage;
        this.name = name;
        this.backColor = backColor;
        this.storyStart = storyStart;
        this.storyEnd = storyEnd;
        this.effect = effect;
    }

    public static int ColumnCount => 9;

    public static int KeyOf(ConfActiveList row) => row.sn;

    public static ConfActiveList Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadString());
}
