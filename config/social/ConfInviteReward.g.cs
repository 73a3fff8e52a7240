// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table InviteReward, and through its static members the table itself.</summary>
public sealed class ConfInviteReward : ConfTable<ConfInviteReward, int>, IKeyedRow<ConfInviteReward, int>
{
    public int sn;
    public int invitetype;
    public int inviteNum;
    [RefersTo(typeof(ConfNewDropTemplate))] public int Dropindex;

    public ConfInviteReward()
    {
    }

    public ConfInviteReward(
        int sn, int invitetype, int inviteNum, int Dropindex)
    {
        this.sn = sn;
        this.invitetype = invitetype;
        this.inviteNum = inviteNum;
        this.Dropindex = Dropindex;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfInviteReward row) => row.sn;

    public static ConfInviteReward Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
