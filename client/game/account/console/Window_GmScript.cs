using System.Globalization;

namespace Tessaroon.Client;

/// <summary>The developers' console: commands for the server, its clock, the test unlock of the maps and a development patch.</summary>
[Window(WindowType.Window_Gm, "Window_Gm/Window_Gm", Level = 2, Modal = true, TapCloses = true)]
public sealed partial class Window_GmScript : UIWindow
{
    private const int FreeText = (int)GameMasterCommand.FreeText;

    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Order/InputField_Order")] private readonly TextInput InputField_Order = null!;
    [Child("Rect_Order/GameButton_Order")] private readonly GameButton GameButton_Order = null!;
    [Child("Rect_Item/InputField_ItemID")] private readonly TextInput InputField_ItemID = null!;
    [Child("Rect_Item/InputField_ItemNum")] private readonly TextInput InputField_ItemNum = null!;
    [Child("Rect_Item/GameButton_Item")] private readonly GameButton GameButton_Item = null!;
    [Child("Rect_Energy/GameButton_WordEnergy")] private readonly GameButton GameButton_WordEnergy = null!;
    [Child("Rect_Energy/GameButton_RaidEnergy")] private readonly GameButton GameButton_RaidEnergy = null!;
    [Child("Rect_Energy/GameButton_TitanEnergy")] private readonly GameButton GameButton_TitanEnergy = null!;
    [Child("Rect_Bag/GameButton_ClearBag")] private readonly GameButton GameButton_ClearBag = null!;
    [Child("Rect_Map/GameButton_MapUnlock")] private readonly GameButton GameButton_MapUnlock = null!;
    [Child("Rect_Map/GameButton_MapRecover")] private readonly GameButton GameButton_MapRecover = null!;
    [Child("Rect_HotFix/GameButton_HotFixBtn")] private readonly GameButton GameButton_HotDownLoad = null!;
    [Child("Rect_HotFix/GameButton_DeleteHotBtn")] private readonly GameButton GameButton_DeleteHot = null!;
    [Child("Window_HotDownload")] private readonly SceneObject downloadPanel = null!;
    [Child("Text_Time")] private readonly Text Text_Time = null!;

    private int shownSecond;

    [DebugAction("Console")]
    public static void Open()
    {
        if (DebugTools.AreInstalled) WindowManager.ShowWindow(WindowType.Window_Gm);
    }

    /// <summary>Reads "1,4001,5;26,give gems 5". It stops at the first command that it cannot read.</summary>
    public static IEnumerable<CSGmCmd> Parse(string text)
    {
        if (text == "99") yield break;

        foreach (var command in text.Split(';', StringSplitOptions.TrimEntries))
        {
            var isFreeText = command.StartsWith($"{FreeText}", StringComparison.Ordinal);
            if (command.Length < (isFreeText ? 3 : 2)) yield break;

            string[] parts = isFreeText ? [$"{FreeText}", command[3..]] : command.Split(',');
            if (!int.TryParse(parts[0], CultureInfo.InvariantCulture, out var type)) yield break;
            yield return CommandOf(type, parts[1..]);
        }
    }

    public static void ExcuteCmd(string text)
    {
        foreach (var command in Parse(text)) Net.Send(command, false);
    }

    protected override void OnInit()
    {
        var downloadScript = new HotDownloadScript(downloadPanel);
        GameButton_Close.Clicked += Close;
        GameButton_Order.Clicked += () => ExcuteCmd(InputField_Order.Value);
        InputField_Order.Submitted += ExcuteCmd;
        GameButton_Item.Clicked += AskForItem;
        GameButton_WordEnergy.Clicked += () => Send(GameMasterCommand.WorldEnergy);
        GameButton_RaidEnergy.Clicked += () => Send(GameMasterCommand.RaidEnergy);
        GameButton_TitanEnergy.Clicked += () => Send(GameMasterCommand.TitanEnergy);
        GameButton_ClearBag.Clicked += () => Send(GameMasterCommand.ClearBag);
        GameButton_MapUnlock.Clicked += () => SetMapUnlock(1);
        GameButton_MapRecover.Clicked += () => SetMapUnlock(0);
        GameButton_HotDownLoad.Clicked += downloadScript.Show;
        GameButton_DeleteHot.Clicked += HotDownloadScript.DeletePatch;
        Text_Time.Get<GameButton>()!.Clicked += () => Clipboard.Text = $"{PlayerInfoModel.Instance.CurrentTimestamp}";
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        shownSecond = -1;
        RunTimer.Instance.AddUpdate(OnUpdate, WhileOpen);
    }

    private static CSGmCmd CommandOf(int type, string[] parameters)
    {
        var command = new CSGmCmd { operateType = type };
        command.msgParams.AddRange(parameters);
        return command;
    }

    private static void Send(GameMasterCommand command, params string[] parameters) =>
        Net.Send(CommandOf((int)command, parameters), false);

    private static void SetMapUnlock(int value) => Settings.Set($"WorldMapUnlock{PlayerModel.Instance.ID}", value);

    private void AskForItem()
    {
        if (InputField_ItemID.Value == "" || InputField_ItemNum.Value == "") return;
        Send(GameMasterCommand.Item, InputField_ItemID.Value, InputField_ItemNum.Value);
    }

    private void OnUpdate()
    {
        var clock = PlayerInfoModel.Instance;
        if (clock.CurrentTimestamp == shownSecond) return;

        shownSecond = clock.CurrentTimestamp;
        Text_Time.Value = $"{clock.ServerTime:G} ({shownSecond}) 点击复制时间戳";
    }
}
