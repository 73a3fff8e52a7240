namespace Tessaroon.Client;

/// <summary>One of the coloured labels by which an alliance describes itself.</summary>
public sealed class AllianceLabelItemScript : Component
{
    [Child(".")] private readonly GameButton GameButton_Item = null!;
    [Child("Fill")] private readonly Image Image_Background = null!;
    [Child("Text")] private readonly Text Text_Label = null!;

    private int m_Index;
    private ConfAllianceLabel? m_ConfAllianceLabel;

    /// <summary>With its index and its row's key.</summary>
    public event Action<int, int>? OnSelected;

    /// <summary>Without a row it is hidden.</summary>
    public void SetData(int index, ConfAllianceLabel? row)
    {
        m_Index = index;
        m_ConfAllianceLabel = row;
        SceneObject.Active = row is not null;
        Text_Label.Value = GameText.Of(row?.labelName);
    }

    public void SetState(bool selected)
    {
        if (m_ConfAllianceLabel is not { } row) return;

        Image_Background.Colour = CommonUtil.GetColorFromHtml(selected ? row.bgColor2 : row.bgColor1);
        UIWindow.SetTextColor(Text_Label, selected ? row.fontColor2 : row.fontColor1);
        UIWindow.SetTextOutlineColor(Text_Label, selected ? row.fontSideColor2 : row.fontSideColor1);
    }

    protected override void OnAwake() => GameButton_Item.Clicked += () => OnSelected?.Invoke(m_Index, m_ConfAllianceLabel?.sn ?? 0);
}
