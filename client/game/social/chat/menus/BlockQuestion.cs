namespace Tessaroon.Client;

/// <summary>Asks before a player is blocked or unblocked.</summary>
internal static class BlockQuestion
{
    public static void Ask(BlockListChange change, DZChatUserInfo user)
    {
        var texts = change == BlockListChange.Block ? "block_player_panel" : "unblock_player_panel";
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param
        {
            TitleID = GameText.Of($"{texts}_title_001"),
            InfoID = GameText.Of($"{texts}_desc_001", ChatWords.Name(user.name)),
            NotarizeID = "block_player_panel_btn_002",
            CancelID = "block_player_panel_btn_001",
            NotarizeAc = () =>
            {
                ChatNetManager.Instance.RequestModifyBlackList((int)change, user.uid);
                WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
            },
        });
    }
}
