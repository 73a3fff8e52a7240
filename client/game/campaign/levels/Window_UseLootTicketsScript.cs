namespace Tessaroon.Client;

/// <summary>Asks how often a level that is won should be swept. Each time takes a ticket and the level's energy.</summary>
[Window(WindowType.Window_UseLootTickets, "Window_UseLootTickets/Window_UseLootTickets", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_UseLootTicketsScript : UIWindow
{
    internal const int AboveLevelWindow = 3;

    private const float CellScale = 0.84f;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg/Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Image_Bg/Text_Name")] private readonly Text Text_Name = null!;
    [Child("Image_Bg/Text_Nums")] private readonly Text Text_Nums = null!;
    [Child("Image_Bg/Text_Max")] private readonly SceneObject Text_Max = null!;
    [Child("Rect_Choose/Image/Text_PitchOnNum")] private readonly Text Text_PitchOnNum = null!;
    [Child("Rect_Choose/GameButton_AddNum")] private readonly UIButton GameButton_AddNum = null!;
    [Child("Rect_Choose/GameButton_AddNumUnEnable")] private readonly SceneObject GameButton_AddNumUnEnable = null!;
    [Child("Rect_Choose/GameButton_RemoveNum")] private readonly UIButton GameButton_RemoveNum = null!;
    [Child("Rect_Choose/GameButton_RemoveNumUnEnable")] private readonly SceneObject GameButton_RemoveNumUnEnable = null!;
    [Child("Loot")] private readonly AwardItemScript1[] cells = null!;
    [Child("Text_NoRoom")] private readonly Text Text_NoRoom = null!;
    [Child("GameButton_Use")] private readonly GameButton GameButton_Use = null!;
    [Child("GameButton_Use/Image_LootTick")] private readonly Image Image_LootTick = null!;
    [Child("GameButton_Use/Text_LootTickNum")] private readonly Text Text_LootTickNum = null!;
    [Child("GameButton_Use/Image_PveEnergy")] private readonly Image Image_PveEnergy = null!;
    [Child("GameButton_Use/Text_PveEnergyNum")] private readonly Text Text_PveEnergyNum = null!;

    private readonly PaymentGuard payment = new();
    private Param param;
    private int pitchNum;

    private static int haveLootNum => ItemModel.Instance.GetItemNumber(ItemIds.ExpressTicket);
    private ConfLevelInfo? Level => ConfLevelInfo.Get(param.MissonID);
    private int consumePveEnergy => Level?.energy ?? 0;
    private bool isenoughLoot => haveLootNum >= pitchNum;
    private bool isenoughPveEnergy => PlayerModel.Instance.PveEnergy >= consumePveEnergy * pitchNum;

    /// <summary>Opens it over the level's window, which would close for a window of its own level.</summary>
    public static void Show(Param asked) =>
        WindowManager.ShowWindow(WindowType.Window_UseLootTickets, asked, windowLevel: AboveLevelWindow);

    public bool isCanAdd() => PlayerModel.Instance.Max_PveEnergy >= consumePveEnergy * (pitchNum + 1);

    public bool isCanRemove() => pitchNum > 1;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_AddNum.Repeat(() => Choose(isCanAdd() ? pitchNum + 1 : pitchNum));
        GameButton_RemoveNum.Repeat(() => Choose(isCanRemove() ? pitchNum - 1 : pitchNum));
        GameButton_Use.Clicked += onHandleUse;
    }

    protected override void OnData()
    {
        payment.Release();
        param = Data as Param? ?? default;
        var ticket = RewardLook.Of(RootType.ITEM, ItemIds.ExpressTicket);
        Image_Icon.Sprite = Image_LootTick.Sprite = ticket?.Icon;
        Text_Name.Value = ticket?.Name ?? "";
        Image_PveEnergy.Sprite = EnergyKind.Pve.Icon;
        Choose(1);
    }

    // A coffee may be drunk in a window over this one.
    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCHumanUpdate, () => Choose(pitchNum));
    }

    private void Choose(int count)
    {
        pitchNum = count;
        Text_PitchOnNum.Value = Text_LootTickNum.Value = NumHelper.ToNumberString(pitchNum);
        Text_PveEnergyNum.Value = NumHelper.ToNumberString(consumePveEnergy * pitchNum);
        Text_Nums.Value = $"x{NumHelper.ToNumberString(haveLootNum)}";
        Text_LootTickNum.Colour = isenoughLoot ? Colour.White : EnergyKind.ShortColour;
        Text_PveEnergyNum.Colour = isenoughPveEnergy ? Colour.White : EnergyKind.ShortColour;
        GameButton_AddNum.SceneObject.Active = isCanAdd();
        Text_Max.Active = GameButton_AddNumUnEnable.Active = !isCanAdd();
        GameButton_RemoveNum.SceneObject.Active = isCanRemove();
        GameButton_RemoveNumUnEnable.Active = !isCanRemove();
        var loot = Loot.Of(Level?.dropID ?? 0);
        Loot.Show(cells, loot, CellScale, times: pitchNum);
        Text_NoRoom.Value = Loot.LineAboutRoom(loot, times: pitchNum);
    }

    private void onHandleUse()
    {
        if (!WorldMapModel.Instance.IsPassLevel(param.MissonID)) return;
        if (!isenoughPveEnergy)
        {
            var level = new Window_LevelInfoScript.Param(param.MissonID);
            Window_OutOfPveEnergyScript.Show(new(EnergyType.PveEnergy, WindowType.Window_LevelInfo, level));
        }
        else if (!isenoughLoot)
        {
            Close();
            Window_TwiceNotarizeScript.Tell(
                GameText.Of("UI_Window_TwiceNotarize_10"), GameText.Of("UI_Window_TwiceNotarize_11"));
        }
        else if (payment.Passes())
        {
            // Its answer closes the window, whatever it says.
            Net.Send(new CSSweepStageLevel { levelId = param.MissonID, amount = pitchNum }, isWait: true);
        }
    }

    /// <param name="MissonID">The level.</param>
    /// <param name="Obj">What the level's fight would open. A sweep has no use for it.</param>
    public readonly record struct Param(int MissonID, EditTeamParamMain Obj);
}
