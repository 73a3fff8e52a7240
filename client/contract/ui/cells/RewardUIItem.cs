/*
 * Shows a reward's icon and opens its details on a click. Init must come first, because it creates
 * Go and binds the icon and button; FillData then stores the type that the click handler reads.
 */
namespace Tessaroon.Client;

/// <summary>A reward as a bare icon, on the child "item" of its template.</summary>
public sealed class RewardUIItem
{
    [Child("item")] private readonly Image icon = null!;
    [Child("item")] private readonly GameButton button = null!;

    public SceneObject Go { get; private set; } = null!;
    public int Type { get; private set; }
    public int AmountType { get; private set; }

    public void Init(SceneObject? parent, SceneObject template)
    {
        Go = UIHelper.AddChild(parent, template);
        Go.Active = true;
        // Must precede the next line: button is null until the children are bound.
        Go.Bind(this);
        button.Clicked += OnClickButtonBg;
    }

    public void FillData(int type, int amountType)
    {
        Type = type;
        AmountType = amountType;
        var look = RewardLook.Of((RootType)type, amountType);
        // A reward without a look hides the whole object, and a later call with a known one shows
        // it again.
        Go.Active = look is not null;
        icon.Sprite = look?.Icon;
    }

    private void OnClickButtonBg()
    {
        // No amount is stored, so the details are opened with a count of 1.
        var kind = (RootType)Type;
        var position = Go.Transform.WorldPosition;
        if (kind == RootType.ITEM) RewardDetails.ShowItem(AmountType, 1, position + new Vector2(0, -0.1f), PageTipType.Common);
        else if (kind == RootType.HERO) RewardDetails.ShowHero(AmountType, 1, 1, OpenHeroInfoType.FromBattleResult);
        else if (kind == RootType.TROOP) RewardDetails.ShowTroop(AmountType, 1, OpenTroopInfoType.FromBattleResult);
        else RewardDetails.Show(kind, AmountType, 1, position);
    }
}
