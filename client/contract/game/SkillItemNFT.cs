/*
 * Fills a skill cell and opens its tip on a tap. SetData stores the skill, hero, level and effect
 * ids and draws the icon, level and progress; onHandleOldSkillTips later reads those fields to
 * choose and fill a tip. RefreshSkillInfoStatus switches the parts of the cell between a present
 * and a missing skill, and can also be called by itself for an empty cell.
 */
namespace Tessaroon.Client;

/// <summary>A passive skill of a token hero as a cell: icon, level and progress. A tap explains it.</summary>
[View(Template)]
public sealed class SkillItemNFT : Component
{
    public const string Template = "Window_Hero/SkillItemNFT";

    private const int MostEffectsOfSmallTip = 2;

    [Child("Icon")] private readonly Image icon = null!;
    [Child("Level/Text")] private readonly Text skillLevelTxt = null!;
    [Child("Level/Green")] private readonly Text skillLevelTxtGreen = null!;
    [Child(".")] private readonly GameButton clickBtn = null!;
    [Child("Mask")] private readonly SceneObject Rect_Mask = null!;
    [Child("Level")] private readonly SceneObject Rect_LevelBg = null!;
    [Child("Random")] private readonly SceneObject Rect_Random = null!;
    [Child("Bar/Text")] private readonly SceneObject maxObj = null!;
    [Child("Bar")] private readonly Slider sliderParent = null!;

    private ConfSkill? _confSkill;
    private HeroData? _heroData;
    private int[] _confImpactIDs = [];
    private int _level;
    private bool _showToMarketButton;

    public void SetData(int skillSn, int skillLevel, HeroData heroData, bool isNew, bool showToMarketButton)
    {
        _showToMarketButton = showToMarketButton;
        _confSkill = ConfSkill.Get(skillSn);
        _level = skillLevel;
        _heroData = heroData;
        // _confSkill is already null at this point, so a tap on the cell opens no tip for an
        // unknown skill.
        if (_confSkill is null)
        {
            Log.Error($"can not find skill config sn:{skillSn}");
            return;
        }

        RefreshSkillInfoStatus(isHaveSkill: true, showRandomIcon: false);
        if (heroData.GetPassiveSkillBySn(skillSn) is { } learned) ShowProgress(learned, heroData.IsPassiveSkillMaxLevelBySkillSn(skillSn));
        icon.SetSprite(IconType.HeroSkillIcon, _confSkill.icon);
        skillLevelTxt.Value = skillLevelTxtGreen.Value = $"{skillLevel}";
        // Just one of the two level texts is visible: the green one for a new skill, the plain one
        // otherwise.
        skillLevelTxt.SceneObject.Active = !isNew;
        skillLevelTxtGreen.SceneObject.Active = isNew;
        // Only a skill with exactly one effect on friends is exchanged for the row that belongs to
        // its level. With none or several, or if that row is missing, the effects come from
        // _confSkill. Icon and name come from _confSkill in either case.
        var real = _confSkill.impactFriend.Length == 1 ? ConfSkill.Get(BattleUtils.GetRealSkillSn(skillSn, skillLevel)) : null;
        _confImpactIDs = SkillTexts.EffectsOf(real ?? _confSkill);
    }

    public void RefreshSkillInfoStatus(bool isHaveSkill, bool showRandomIcon)
    {
        clickBtn.IsButtonEnable = isHaveSkill;
        // The parts reached through ?. may be missing and are then passed over, while clickBtn
        // must be there.
        Rect_Mask?.Active = !isHaveSkill;
        Rect_LevelBg?.Active = isHaveSkill;
        sliderParent?.SceneObject.Active = isHaveSkill;
        Rect_Random?.Active = !isHaveSkill && showRandomIcon;
    }

    public void onHandleOldSkillTips()
    {
        // Before SetData has run the skill is null and the level 0, so a tap does nothing.
        if (_confSkill is null || _heroData is null || _level < 1) return;
        var name = GameText.Of(_confSkill.name);
        var point = Transform.WorldPosition;
        var tips = TipManager.Instance;
        // Two effects still go to the small tip, three go to the big one. Only the small tip is
        // given the skill's sn and the market flag.
        if (_confImpactIDs.Length > MostEffectsOfSmallTip) tips.ShowBigSkillTip(name, _confImpactIDs, _level, point, false, _heroData);
        else tips.ShowSmallSkillTip(_confSkill.sn, name, _confImpactIDs, _level, point, _showToMarketButton, _heroData);
    }

    protected override void OnAwake() => clickBtn.Clicked += onHandleOldSkillTips;

    private void ShowProgress(DHeroPassiveSkill skill, bool isAtTop)
    {
        maxObj?.Active = isAtTop;
        // The bar shows the share of the level's experience: 30 of 120 gives 0.25, and the top
        // level gives 1. The cast keeps the fraction, and the lower limit of 1 prevents a division
        // by zero when the row is missing or asks for 0.
        sliderParent?.Value = isAtTop ? 1 : skill.exp / (float)Math.Max(1, ConfPassiveSkillLevel.Get(skill.level)?.levelupExp ?? 0);
    }
}
