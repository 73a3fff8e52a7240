namespace Tessaroon.Client;

/// <summary>A hero who has grown cheers above his gains. OK, the back key and a tap beside it all lead on.</summary>
/// <remarks>Its template stands on the piece "HeroResultPage".</remarks>
public abstract class HeroResultWindow : GrowthResultWindow
{
    [Child("Page")] protected readonly HeroStage stage = null!;

    [Child("Page/Front/Lower/Plate/Rect_SpecialInfo/Skill")] private readonly SkillBadge skill = null!;
    [Child("Page/Front/Lower/Plate/Rect_SpecialInfo/Text_SpecialSkillInfo")] private readonly Text skillInfo = null!;
    [Child("Page/Front/Lower/Plate/Rect_SpecialInfo/Rect_SkillTexiao")] private readonly SceneObject skillSparkle = null!;

    public override void OnBack() => Dismiss();

    protected override void Dismiss() => GiveWay(GoOn);

    /// <param name="more">A row below attack, defence and health.</param>
    protected void ShowHero(HeroData before, HeroData after, int oldSkillLevel, string heading, ValueChange more)
    {
        ShowResult(after.ConfContract.relation, heading,
        [
            ArmyResults.Points(BuffKind.Attack, before.Attack, after.Attack),
            ArmyResults.Points(BuffKind.Defence, before.Defence, after.Defence),
            ArmyResults.Points(BuffKind.Health, before.Hp, after.Hp),
            more,
        ]);
        stage.Show(after, arrived: stage.Cheer);

        var skillLevel = after.DContractHero.skillLevel;
        skill.Show(after, skillLevel);
        skillSparkle.Active = skillLevel > oldSkillLevel;
        var outcome = skillSparkle.Active ? "UI_Window_HeroLevelUpResult_02" : "UI_Window_HeroLevelUpResult_03";
        skillInfo.SetI18N(outcome, skill.SkillName, skillLevel);
        skillInfo.Colour = GrowthColours.OfGain(skillLevel - oldSkillLevel);
    }
}
