namespace Tessaroon.Client;

/// <summary>Picks the size of letters at which a button's words, icon and price fit its width, going by their number.</summary>
public sealed class AdaptiveCostButton : Component
{
    private const float SmallestIcon = 0.7f;

    public float TotalWidth;
    public float widthFontRate = 2;
    public int MaxFontSize = 53;

    [Child("Text_Notarize")] public readonly Text Text_Desc = null!;
    [Child("Text_NeedNum")] public readonly Text Text_Cost = null!;
    [Child("Text_NeedNum/Image_Token")] public readonly Transform Rect_Icon = null!;

    private string desc = "", cost = "";

    public void Init(string desc, string cost)
    {
        this.desc = desc;
        this.cost = cost;
        var size = Math.Min((int)(widthFontRate * (TotalWidth - Rect_Icon.Width) / Math.Max(desc.Length + cost.Length, 1)), MaxFontSize);
        Rect_Icon.Scale = new(Math.Max((float)size / MaxFontSize, SmallestIcon));
        Text_Desc.Value = desc;
        Text_Desc.FontSize = size;
        Text_Cost.Value = cost;
        Text_Cost.FontSize = size;
    }

    protected override void OnEnable()
    {
        if (desc != "" && cost != "") Init(desc, cost);
    }
}
