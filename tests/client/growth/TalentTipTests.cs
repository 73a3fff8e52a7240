using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Client.Tests;

public sealed class TalentTipTests : HeroTest
{
    [Theory]
    [InlineData(1, 1, "level", 10)]
    [InlineData(10, 1, "ascension", 2)]
    [InlineData(10, 2, "skilllevel", 3)]
    public void Of_several_lacks_the_level_is_named_first_then_the_rank_then_the_skill(int level, int rank, string lack, int needed)
    {
        var hero = MadeUpHeroes.Load(MadeUpHeroes.Record(1, Brunna, level, rank))[0];
        var first = ConfTalentGrid.array.First(cell => cell.talentGridId == hero.ConfTalentClassRelation!.talentGridId && cell.row == 1);
        first.reqLevel = 10;
        first.reqAscention = 2;
        first.reqSpeicalSkillLevel = 3;
        var tree = Open(WindowType.Window_Talent, new Window_Talent.Param(hero));
        tree.GetBelow<TalentItem>()!.SceneObject.GetBelow<GameButton>()!.ExecuteClickEvent();

        Tips.Shown(TipsType.TalentInfoTips)!.Get<TalentInfoTipsScript>()!.ClickLearn();

        var refusal = LanguageManager.Instance.GetLanguageText($"UI_Window_talentgrid_{lack}_leak_msg", needed);
        Assert.Equal(refusal, Words(Tips.Shown(TipsType.ErrorTips)));
    }

    [Fact]
    public void A_talent_above_the_top_rank_of_a_hero_is_not_offered()
    {
        var odo = MadeUpHeroes.Record(1, Odo, level: 20, rank: 2);
        odo.talents.AddRange([2010, 2021, 2030, 2041]);
        var tree = Open(WindowType.Window_Talent, new Window_Talent.Param(MadeUpHeroes.Load(odo)[0]));

        tree.Search("Talent50")!.GetBelow<GameButton>()!.ExecuteClickEvent();

        var note = Tips.Shown(TipsType.TalentInfoTips)!;
        Assert.Equal(("This hero rises no higher than rank 2.", false), (note.Find<Text>("Notice")!.Value, note.Find("Learn")!.Active));
    }
}
