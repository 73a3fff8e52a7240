namespace Tessaroon.Client;

/// <summary>The numbers in a hero's window. A tap on one says what it means.</summary>
internal sealed class HeroValues
{
    private static readonly Vector2 Above = new(0, 0.8f), Below = new(0, -0.8f);

    [Child("Rect_SetActive1/Image_TeamCost/Text")] private readonly Text teamCost = null!;
    [Child("Rect_SetActive1/Rect_Power/Text")] private readonly Text power = null!;
    [Child("Rect_SetActive1/Image_HeroType/Icon")] private readonly Image elementIcon = null!;
    [Child("Rect_SetActive1/Image_HeroResist")] private readonly SceneObject resistance = null!;
    [Child("Rect_SetActive1/Image_HeroResist/Icon")] private readonly Image resistanceIcon = null!;
    [Child("Rect_SetActive1/Image_HeroResist/Plate/Text")] private readonly Text Text_HeroResist = null!;
    [Child("Rect_SetActive2/Image_Level/Text")] private readonly Text level = null!;
    [Child("Rect_SetActive2/Experience")] private readonly Slider experience = null!;
    [Child("Rect_SetActive2/Experience/Text")] private readonly Text Text_SliderExp = null!;
    [Child("Rect_SetActive2/Rect_Rank/Stripes")] private readonly RankRow ranks = null!;
    [Child("Rect_SetActive2/Image_Attack/Value/Text")] private readonly Text attack = null!;
    [Child("Rect_SetActive2/Image_Defence/Value/Text")] private readonly Text defence = null!;
    [Child("Rect_SetActive2/Image_Hp/Value/Text")] private readonly Text health = null!;

    private readonly SceneObject root;
    private HeroData hero = new();

    public HeroValues(SceneObject window)
    {
        root = window;
        window.Bind(this);
        Explain("Rect_SetActive2/Image_Level", "Level", Above);
        Explain("Rect_SetActive2/Experience", "Level", Above);
        Explain("Rect_SetActive2/Rect_Rank", "Ascension", Above);
        Explain("Rect_SetActive2/Image_Attack", "Attack", Above);
        Explain("Rect_SetActive2/Image_Defence", "Defense", Above);
        Explain("Rect_SetActive2/Image_Hp", "Health", Above);
        Explain("Rect_SetActive1/Image_TeamCost", "TeamCost", Below);
        Explain("Rect_SetActive1/Rect_Power", "Power", Below);
        Explain("Rect_SetActive1/GameButton_Stars", "Rarity", Above);
        OnTap("Rect_SetActive1/Image_HeroType", Below, ExplainElement);
        OnTap("Rect_SetActive1/Image_HeroResist", Below, ExplainResistance);
    }

    private ConfSkill? Resistance => hero.ConfContract.resist < 1 ? null : ConfSkill.Get(hero.ConfContract.resist);

    private ConfImpact? ResistanceEffect => Resistance?.impactFriend is [var first, ..] ? ConfImpact.Get(first) : null;

    public void Show(HeroData shown)
    {
        hero = shown;
        level.Value = $"{hero.HeroLevel}";
        teamCost.Value = $"{hero.TeamCost}";
        power.Value = NumHelper.ToNumberString(hero.FightNum);
        attack.Value = NumHelper.ToNumberString(hero.Attack);
        defence.Value = NumHelper.ToNumberString(hero.Defence);
        health.Value = NumHelper.ToNumberString(hero.Hp);
        ranks.Show(hero.Rank, hero.ConfContract.maxTitle);
        elementIcon.SetSprite(IconType.HeroTypeIcon, ConfRelation.Get(hero.ConfContract.relation)?.heroCardRelation);
        ShowExperience(hero.DContractHero.exp, hero.ConfHeroUpLevel?.upgradeExp ?? 0);

        resistance.Active = Resistance is not null;
        if (Resistance is { } skill) Text_HeroResist.SetI18N(skill.des);
        if (ResistanceEffect is { buffIcon.Length: > 0 } effect) resistanceIcon.SetSprite(IconType.Buff, effect.buffIcon);
    }

    private void ShowExperience(int gained, int needed)
    {
        experience.Value = needed < 1 ? 0 : (float)gained / needed;
        if (HeroGrowthButtons.IsAtCap(hero)) Text_SliderExp.SetI18N("UI_Window_HeroLevelUp_13");
        else Text_SliderExp.Value = $"{NumHelper.ToNumberString(gained)}/{NumHelper.ToNumberString(needed)}";
    }

    private void Explain(string path, string topic, Vector2 side) =>
        OnTap(path, side, point => RewardDetails.ShowWords($"ui_tips_title_{topic}", $"ui_tips_content_{topic}", point));

    private void OnTap(string path, Vector2 side, Action<Vector2> explain)
    {
        var button = root.Find(path)!.Get<GameButton>()!;
        button.Clicked += () => explain(button.Transform.WorldPosition + side);
    }

    private void ExplainElement(Vector2 point)
    {
        if (ConfRelation.Get(hero.ConfContract.relation) is not { relationData.Length: > 0 } element) return;
        var best = element.relationData.Index().MaxBy(each => each.Item);
        var beaten = GameText.Of($"relation_{best.Index + 1}_name");
        RewardDetails.ShowWords($"relation_{element.sn}_name", "hero_element_tip", point, beaten, best.Item - 100);
    }

    private void ExplainResistance(Vector2 point)
    {
        if (Resistance is { } skill) RewardDetails.ShowWords(skill.name, ResistanceEffect?.impactDes, point);
    }
}
