namespace Tessaroon.Client;

/// <summary>Lists the latest rewards, each with its source and its age.</summary>
[Window(WindowType.Window_RecentActivity, "Window_GameSetting/Window_RecentActivity", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_RecentActivityScript : UIWindow
{
    [Child("Rect_Content/Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Content/Image_Help")] private readonly GameButton GameButton_Help = null!;
    [Child("Rect_Content/GameButton_Ok")] private readonly GameButton GameButton_Ok = null!;
    [Child("Rect_Content/NoRecentActivity")] private readonly SceneObject Rect_NoRecentActivity = null!;
    [Child("Rect_Content/List")] private readonly RecyclingList list = null!;

    protected override void OnInit()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Ok.Clicked += Close;
        GameButton_Help.Clicked += OnHelpClick;
    }

    protected override void OnData() => RewardRecordModel.Instance.CSRewardRecord();

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCRewardRecord, UpdateView);
        UpdateView();
    }

    private void UpdateView()
    {
        var records = RewardRecordModel.Instance.GetRewardRecords();
        Rect_NoRecentActivity.Active = records.Count == 0;
        list.Show<DRewardRecord, RecentActivityItemScript>(records, (row, record, _) => row.SetData(record));
    }

    private void OnHelpClick() => TipManager.Instance.ShowCommonTip(
        GameText.Of("setting_reward_show_panel_title"), GameText.Of("setting_reward_show_panel_tips_desc_2"),
        GameButton_Help.Transform.WorldPosition);
}
