using Tessaroon.Rules.HeroDispatch;

namespace Tessaroon.Client;

/// <summary>One wish of an errand: an element or a class as its icon, stars or a rank as marks. It is ticked once it is met.</summary>
public sealed class BaseConditionComponent
{
    private const int RankTipsFrom = 5;

    [Child("img_mark")] private readonly SceneObject GoCheck = null!;
    [Child("img_relation")] private readonly Image icon = null!;
    [Child("Rect_Star")] private readonly SceneObject[] StarObjs = null!;
    [Child("Image_RankBg")] private readonly SceneObject[] RankObjs = null!;

    private readonly SceneObject root;
    private Condition? condition;

    public BaseConditionComponent(SceneObject go)
    {
        root = go;
        go.Bind(this);
        go.Get<GameButton>()!.Clicked += OnClick;
    }

    /// <summary>Null hides the view.</summary>
    public void SetData(Condition? value)
    {
        condition = value;
        root.Active = value is not null;
        if (value is null) return;
        Check(false);
        StarObjs.ShowFirst(value.Type == DispatchConditionType.Star ? value.value : 0);
        RankObjs.ShowFirst(value.Type == DispatchConditionType.Rank ? value.value : 0);
        icon.Sprite = IconOf(value);
        icon.SceneObject.Active = icon.Sprite is not null;
    }

    public void Check(bool flag) => GoCheck.Active = flag;

    private static Sprite? IconOf(Condition wish)
    {
        switch (wish.Type)
        {
            case DispatchConditionType.Relation when ConfRelation.Get(wish.value) is { } element:
                return GameIcon.Of(IconType.HeroTypeIcon, element.cardIElement);
            case DispatchConditionType.Class when ConfClass.Get(wish.value) is { } heroClass:
                return GameIcon.Of(IconType.Talent, heroClass.icon);
            case DispatchConditionType.Relation or DispatchConditionType.Class:
                Log.Error($"{(wish.Type == DispatchConditionType.Class ? "class" : "relation config")} is null , sn = {wish.value}");
                return null;
            default:
                return null;
        }
    }

    private void OnClick()
    {
        var heroClass = condition?.Type == DispatchConditionType.Class ? ConfClass.Get(condition.value) : null;
        var key = condition?.Type switch
        {
            DispatchConditionType.Relation => $"dispatch_ui_title_{HeroModel.ColourName(condition.value)}",
            DispatchConditionType.Star => $"UI_dispatch_conditions_00{condition.value}",
            DispatchConditionType.Rank => $"UI_dispatch_conditions_00{condition.value + RankTipsFrom}",
            _ => heroClass?.description,
        };
        if (key is not null) RewardDetails.ShowWords(heroClass?.name ?? "", key, root.Transform.WorldPosition + Vector2.UnitY);
    }
}
