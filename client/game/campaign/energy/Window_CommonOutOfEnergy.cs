namespace Tessaroon.Client;

/// <summary>Says that an energy is short, with the words and actions of whoever opens it.</summary>
[Window(WindowType.Window_CommonOutOfEnergy, "Window_SystemDialog/Window_CommonOutOfEnergy", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_CommonOutOfEnergy : UIWindow
{
    [Child("Rect_Top/Text_Title")] private readonly Text Text_Title = null!;
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Middle/Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Rect_Middle/Text_Desc")] private readonly Text Text_Desc = null!;
    [Child("GameButton_Left")] private readonly GameButton GameButton_Left = null!;
    [Child("GameButton_Left/Text")] private readonly Text Text_Left = null!;
    [Child("GameButton_Middle")] private readonly GameButton GameButton_Middle = null!;
    [Child("GameButton_Middle/Text")] private readonly Text Text_Middle = null!;
    [Child("GameButton_Right1")] private readonly GameButton GameButton_Right1 = null!;
    [Child("GameButton_Right1/Text")] private readonly Text Text_Right1 = null!;
    [Child("GameButton_Right2")] private readonly GameButton GameButton_Right2 = null!;
    [Child("GameButton_Right2/Text")] private readonly Text Text_Right2 = null!;

    private Param m_Param;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += () => HideAndRun(null);
        GameButton_Left.Clicked += () => HideAndRun(m_Param.OnLeftClick);
        GameButton_Middle.Clicked += () => HideAndRun(m_Param.OnMiddleClick);
        GameButton_Right1.Clicked += () => HideAndRun(m_Param.OnRightClick1);
        GameButton_Right2.Clicked += () => HideAndRun(m_Param.OnRightClick2);
    }

    protected override void OnData()
    {
        m_Param = Data as Param? ?? default;
        Image_Icon.Sprite = m_Param.energyType == EnergyType.MineEnergy
            ? AssetManager.Instance.LoadSpriteItem(IconType.Token, "icon_token_mine_war")
            : EnergyKind.Of(m_Param.energyType).Icon;
        Text_Title.Value = m_Param.TitleText ?? "";
        Text_Desc.Value = m_Param.DescText ?? "";

        var hasTwo = m_Param.Type is MineTwiceNotarizeType.Two or MineTwiceNotarizeType.Three;
        Offer(GameButton_Left, Text_Left, m_Param.LeftText, hasTwo);
        Offer(GameButton_Middle, Text_Middle, m_Param.MiddleText, !hasTwo);
        Offer(GameButton_Right1, Text_Right1, m_Param.RightText1, m_Param.Type == MineTwiceNotarizeType.Two);
        Offer(GameButton_Right2, Text_Right2, m_Param.RightText2, m_Param.Type == MineTwiceNotarizeType.Three);
    }

    private static void Offer(GameButton button, Text label, string? words, bool isShown)
    {
        button.SceneObject.Active = isShown;
        label.Value = words ?? "";
    }

    private void HideAndRun(Action? action)
    {
        WindowMemoryManager.HideWindow(Id);
        EventHelper.Do(action);
    }

    /// <summary>The texts are finished ones, not keys.</summary>
    public record struct Param(
        MineTwiceNotarizeType Type, string? TitleText = null, string? DescText = null,
        string? LeftText = null, Action? OnLeftClick = null, string? MiddleText = null, Action? OnMiddleClick = null,
        string? RightText1 = null, Action? OnRightClick1 = null, string? RightText2 = null, Action? OnRightClick2 = null,
        EnergyType energyType = EnergyType.MineEnergy);
}
