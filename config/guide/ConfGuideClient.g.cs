// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuideClient, and through its static members the table itself.</summary>
public sealed class ConfGuideClient : ConfTable<ConfGuideClient, int>, IKeyedRow<ConfGuideClient, int>
{
    public int sn;
    public int nextId;
    public int returnId;
    public int signId1;
    public int skipId;
    public int type;
    public int IsBattleGuide;
    public int operateType;
    public int[] startPos = [];
    public float transparentCoverTime;
    public bool isClickToNext;
    public int blaskMask;
    public int arrowRotate;
    public bool isNotHole;
    public bool isChapter;
    public int guideTargetId;
    [RefersTo(typeof(ConfGuideDialog))] public int dialogId;
    [RefersTo(typeof(ConfGuideJump))] public int jumpId;
    public int[] onBecomeFuncId = [];
    public int[] OnResumeFuncId = [];
    public int probeAction;
    public int extActID;

    public ConfGuideClient()
    {
    }

    public ConfGuideClient(
        int sn, int nextId, int returnId, int signId1, int skipId, int type, int IsBattleGuide, int operateType, int[] startPos,
        float transparentCoverTime, bool isClickToNext, int blaskMask, int arrowRotate, bool isNotHole, bool isChapter, int guideTargetId,
        int dialogId, int jumpId, int[] onBecomeFuncId, int[] OnResumeFuncId, int probeAction, int extActID)
    {
        this.sn = sn;
        this.nextId = nextId;
        this.returnId = returnId;
        this.signId1 = signId1;
        this.skipId = skipId;
        this.type = type;
        this.IsBattleGuide = IsBattleGuide;
        this.operateType = operateType;
        this.startPos = startPos;
        this.transparentCoverTime = transparentCoverTime;
        this.isClickToNext = isClickToNext;
        this.blaskMask = blaskMask;
        this.arrowRotate = arrowRotate;
        this.isNotHole = isNotHole;
        this.isChapter = isChapter;
        this.guideTargetId = guideTargetId;
        this.dialogId = dialogId;
        this.jumpId = jumpId;
        this.onBecomeFuncId = onBecomeFuncId;
        this.OnResumeFuncId = OnResumeFuncId;
        this.probeAction = probeAction;
        this.extActID = extActID;
    }

    public static int ColumnCount => 22;

    public static int KeyOf(ConfGuideClient row) => row.sn;

    public static ConfGuideClient Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(),
        rs.ReadFloat(), rs.ReadBool(), rs.ReadInt(), rs.ReadInt(), rs.ReadBool(), rs.ReadBool(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt());
}
