// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table invitepicture, and through its static members the table itself.</summary>
public sealed class Confinvitepicture : ConfTable<Confinvitepicture, int>, IKeyedRow<Confinvitepicture, int>
{
    public int sn;
    public string path = "";

    public Confinvitepicture()
    {
    }

    public Confinvitepicture(
        int sn, string path)
    {
        this.sn = sn;
        this.path = path;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(Confinvitepicture row) => row.sn;

    public static Confinvitepicture Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString());
}
