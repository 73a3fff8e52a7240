// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuideDialog, and through its static members the table itself.</summary>
public sealed class ConfGuideDialog : ConfTable<ConfGuideDialog, int>, IKeyedRow<ConfGuideDialog, int>
{
    public int sn;
    public string leftRoleRes = "";
    [TextKey] public string leftRoleName = "";
    [RefersTo(typeof(ConfContractHero))] public int leftHeroSn;
    public string leftRoleAnimation = "";
    public float leftRoleScale;
    public float leftRolePosX;
    public float leftRolePosY;
    public string rightRoleRes = "";
    [TextKey] public string rightRoleName = "";
    [RefersTo(typeof(ConfContractHero))] public int rightHeroSn;
    public string rightRoleAnimation = "";
    public float rightRoleScale;
    public float rightRolePosX;
    public float rightRolePosY;
    public int msgPos;
    public int msgPosY;
    public int dialogAnim;
    public string dialogBg = "";
    [TextKey] public string msg = "";
    public int additionImage;
    public int shadowDisappear;

    public ConfGuideDialog()
    {
    }

    public ConfGuideDialog(
        int sn, string leftRoleRes, string leftRoleName, int leftHeroSn, string leftRoleAnimation, float leftRoleScale, float leftRolePosX,
        float leftRolePosY, string rightRoleRes, string rightRoleName, int rightHeroSn, string rightRoleAnimation, float rightRoleScale,
        float rightRolePosX, float rightRolePosY, int msgPos, int msgPosY, int dialogAnim, string dialogBg, string msg, int additionImage,
        int shadowDisappear)
    {
        this.sn = sn;
        this.leftRoleRes = leftRoleRes;
        this.leftRoleName = leftRoleName;
        this.leftHeroSn = leftHeroSn;
        this.leftRoleAnimation = leftRoleAnimation;
        this.leftRoleScale = leftRoleScale;
        this.leftRolePosX = leftRolePosX;
        this.leftRolePosY = leftRolePosY;
        this.rightRoleRes = rightRoleRes;
        this.rightRoleName = rightRoleName;
        this.rightHeroSn = rightHeroSn;
        this.rightRoleAnimation = rightRoleAnimation;
        this.rightRoleScale = rightRoleScale;
        this.rightRolePosX = rightRolePosX;
        this.rightRolePosY = rightRolePosY;
        this.msgPos = msgPos;
        this.msgPosY = msgPosY;
        this.dialogAnim = dialogAnim;
        this.dialogBg = dialogBg;
        this.msg = msg;
        this.additionImage = additionImage;
        this.shadowDisappear = shadowDisappear;
    }

    public static int ColumnCount => 22;

    public static int KeyOf(ConfGuideDialog row) => row.sn;

    public static ConfGuideDialog Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt());
}
