using System.Globalization;

namespace Tessaroon.Client;

/// <summary>The award cell: a reward of any kind at any scale, which can be filled again and again.</summary>
public sealed class AwardItemScript1 : Component
{
    private const string Times = "<color=#A1CAEC>x</color>";
    private const float MostCounterScale = 1.45f;

    private static readonly Vector2 FullSize = new(150, 200);

    [Child("Content/Num")] public readonly Transform Rect_Num = null!;
    [Child("Content/Face")] public readonly RewardFace Face = null!;
    [Child("Content/Stars")] public readonly Transform Rect_Star = null!;

    [Child(".")] private readonly GameButton GameButton_Item = null!;
    [Child("Content")] private readonly Transform Rect_Content = null!;
    [Child("Content/Num/Text")] private readonly Text Text_Num = null!;

    private AwardItemInfo shown;

    public int ItemStar { get; private set; }
    public string ItemName { get; private set; } = "";

    [Uncalled]
    public string ProbabilityTip => string.Create(
        CultureInfo.InvariantCulture,
        $"{(shown.Num > 1 ? $"{shown.Num} x " : "")}{ItemName} : <color=#6ecffe>{shown.Weight / 10m:N1}%</color>");

    public static AwardItemScript1 Create(SceneObject parent) => CellTemplates.Add<AwardItemScript1>("Cells/AwardCell", parent);

    [Uncalled]
    public static void InitItem(AwardItemScript1 awardItem, AwardItemInfo info) => awardItem.SetData(info);

    /// <param name="isSpecialToken">Gems as the shop sells them.</param>
    /// <param name="fontSize">Of the count; a negative one leaves it as it is.</param>
    public void SetItemData(int type, int id, long num, float scale = 1, int showType = 0, bool isSpecialToken = false, float fontSize = -1)
    {
        SceneObject.Active = Fill(new(type, id, num, 0, scale, showType), isSpecialToken);
        if (fontSize >= 0) Text_Num.FontSize = fontSize;
    }

    public void SetData(int type, int id, long num, int weight, float scale, int showType) =>
        SetData(new(type, id, num, weight, scale, showType));

    public void SetData(AwardItemInfo info) => SceneObject.Active = Fill(info, false);

    /// <summary>A reward without a row leaves the cell's place empty instead of hiding it.</summary>
    [Uncalled]
    public void SetData1(int type, int id, long num, int weight, float scale, int showType)
    {
        if (Fill(new(type, id, num, weight, scale, showType), false)) Show();
    }

    public void Show() => SceneObject.Active = true;

    public void Hide()
    {
        SceneObject.Active = false;
        Hide1();
    }

    public void Hide1() => Rect_Content.SceneObject.Active = false;

    public void SetItemStars(int star) => RewardFace.ShowStars(Rect_Star, ItemStar = star);

    public void ShowItemTip() => OnItemClick();

    public void OnItemClick() => RewardDetails.Show((RootType)shown.Type, shown.Id, shown.Num, Transform.WorldPosition);

    public void DestroySelf() => GameButton_Item?.Clicked -= OnItemClick;

    protected override void OnAwake() => GameButton_Item?.Clicked += OnItemClick;

    protected override void OnDestroy() => DestroySelf();

    /// <summary>Where an award cell differs from the other cells: gems lie in a heap, and an artifact has the frame of a hero.</summary>
    private static RewardLook Adapt(RewardLook look, RootType kind, int id, bool isSpecialToken) => kind switch
    {
        RootType.RESOURCE when isSpecialToken => look with { Icon = GameIcon.Of(IconType.Shop, "icon_resource_gem_002") },
        RootType.ARTIFACT when ConfRelation.Get(ConfArtifacts.Get(id)!.relation) is { } element =>
            look with { Frame = GameIcon.Of(IconType.HeroFrame, element.cardFrameImage) },
        _ => look,
    };

    private bool Fill(AwardItemInfo info, bool isSpecialToken)
    {
        shown = info;
        var kind = (RootType)info.Type;
        var found = RewardLook.Of(kind, info.Id);
        ItemName = found?.Name ?? "";
        Rect_Content.SceneObject.Active = found is not null;
        SetItemScale(info.Scale);
        AwardRows.Of(kind, info.ShowType).Apply(Rect_Star, Rect_Num);
        if (found is not { } look) return false;

        Face.Show(Adapt(look, kind, info.Id, isSpecialToken));
        SetItemStars(look.Stars);
        Text_Num.SceneObject.Active = info.Num > 0 && kind != RootType.HEADICON;
        var amount = NumHelper.ToNumberString(info.Num);
        Text_Num.Value = kind switch
        {
            RootType.Qorb => Times + TokenUIItem.QorbText(info.Num),
            RootType.RESOURCE when isSpecialToken => GameText.Of("shop_recharge_gems_number_001", amount),
            _ => Times + amount,
        };
        return true;
    }

    private void SetItemScale(float scale)
    {
        Transform.Size = FullSize * scale;
        Rect_Content.Scale = new(scale);

        // Count and stars stay readable in a small cell, and a long count gets smaller rather than leave it.
        var counterScale = Math.Clamp(1 / scale, 1, MostCounterScale);
        Rect_Num.Scale = Rect_Star.Scale = new(counterScale);
        Rect_Num.Width = FullSize.X / counterScale;
    }
}
