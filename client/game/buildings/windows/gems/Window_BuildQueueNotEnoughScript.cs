namespace Tessaroon.Client;

/// <summary>Says that the builder is busy, and offers to finish that work for gems.</summary>
[Window(WindowType.Window_BuildQueueNotEnough, "Window_Building/Window_BuildQueueNotEnough", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuildQueueNotEnoughScript : GemOffer<Window_BuildQueueNotEnoughScript.Param>
{
    [Child("Hill/Building")] private readonly BuildingPortrait portrait = null!;
    [Child("Hill/Time")] private readonly SceneObject time = null!;
    [Child("Hill/Time/Text")] private readonly Text timeLeft = null!;
    [Child("GameButton_Wait")] private readonly GameButton GameButton_Wait = null!;
    [Child("GameButton_Wait/Face/Text")] private readonly Text waitWords = null!;
    [Child("GameButton_Skip")] private readonly GameButton GameButton_Skip = null!;
    [Child("GameButton_Skip/Face/Text")] private readonly Text skipWords = null!;
    [Child("GameButton_Skip/Face/Price/Text")] private readonly Text Text_Price = null!;
    [Child("Rect_Tok")] private readonly Transform Rect_Tok = null!;
    [Child("Image_Bg/Text_Info")] private readonly Transform Text_Info = null!;
    [Child("Image_Bg2")] private readonly SceneObject Image_Bg2 = null!;
    [Child("Image_Bg2/GameButton_GetQueue")] private readonly GameButton GameButton_GetQueue = null!;

    // A conversion takes the old building away when it is done.
    private HomeBuildingData? outcome;

    protected override int Price => SecondsLeft < 1 ? 0 : Building?.JumpCDGem ?? Asked.NeedTokNum;

    private HomeBuildingData? Building => HomeModel.Instance.GetBuildingByBId(Asked.BuildingId);
    private int SecondsLeft => Asked.EndTime - PlayerInfoModel.Instance.CurrentTimestamp;

    protected override void bindingData()
    {
        Wire(GameButton_Skip, Text_Price, () => CloseAndRun(Asked.NotarizeAc), GameButton_Wait);
        GameButton_GetQueue.Clicked += () => CloseAndRun(HeroModel.OpenWindowShopNFT);
        if (ApplicationModel.Instance.GetSwitch(SwitchConstants.VIP_SWITCH) == "1") TakeOfferAway();
    }

    protected override void initUI()
    {
        outcome = Building?.Outcome;
        base.initUI();
        portrait.Show(outcome?.icon);
    }

    protected override void Refresh()
    {
        base.Refresh();
        var isDone = SecondsLeft < 1;
        time.Active = !isDone;
        timeLeft.Value = BuildingWords.Duration(SecondsLeft);
        waitWords.Value = GameText.Of(isDone ? "builder_done_later_btn" : "builder_busy_wait_btn");
        skipWords.Value = GameText.Of(isDone ? "builder_done_go_on_btn" : "Btn_Name_Skip");
        Say(GameText.Of(isDone ? "builder_done_title" : "builder_busy_title"),
            GameText.Of(isDone ? "builder_done_desc" : "builder_busy_desc", outcome?.name));
    }

    /// <summary>The rest moves down into the room of the second builder's offer.</summary>
    private void TakeOfferAway()
    {
        var room = Image_Bg2.Transform.Height;
        Image_Bg2.Active = false;
        ViewRoot!.Transform.Height -= room;
        foreach (var part in (Transform[])[GameButton_Wait.Transform, GameButton_Skip.Transform, Rect_Tok])
            part.AnchoredPosition -= new Vector2(0, room);
        Text_Info.OffsetMin -= new Vector2(0, room);
    }

    /// <summary>The work that is in the way, and what paying for it does.</summary>
    public record struct Param(
        int NeedTokNum = 0, int BuildingId = 0, int EndTime = 0, Action? NotarizeAc = null, Action? GetABuilderAc = null);
}
