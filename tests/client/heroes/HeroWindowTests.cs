using static Tessaroon.Client.OpenHeroInfoType;
using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Client.Tests;

public sealed class HeroWindowTests : HeroTest
{
    private const int Info = WindowType.WINDOW_HEROINFO;

    [Theory]
    [InlineData(FromHeroList, 2, "GameButton_UnLock GameButton_Magnify DotsRoot")]
    [InlineData(FromHeroList, 1, "GameButton_UnLock GameButton_Magnify")]
    [InlineData(FromRaidsPlayerInfo, 2, "DotsRoot GameButton_OK")]
    [InlineData(FromSummonMonth, 2, "SummonInfoObj SummonMonthInfoObj GameButton_OK")]
    [InlineData(FromSummonYear, 2, "GameButton_UnLock GameButton_Magnify GameButton_OK")]
    [InlineData(FromMineTeamInfo, 2, "")]
    public void The_place_that_a_hero_is_shown_from_decides_the_extras(OpenHeroInfoType context, int rank, string extras)
    {
        string[] all = ["GameButton_UnLock", "GameButton_Magnify", "SummonInfoObj", "SummonMonthInfoObj", "DotsRoot", "GameButton_OK"];
        var view = ShowInfo(HeroData.Preview(Brunna, rank: rank), context).ViewRoot!;
        Assert.Equal(extras, string.Join(' ', all.Where(name => view.Search(name)!.Active)));
    }

    [Theory]
    [InlineData(FromHeroList, 25)]
    [InlineData(FromRaidsPlayerInfo, 24)]
    public void An_update_reaches_the_window_unless_it_shows_a_stranger_with_the_same_id(OpenHeroInfoType context, int level)
    {
        var window = ShowInfo(Heroes[0], context);
        new SCCheroHandler().OnSCContractHeroUpdate(new() { mod = { MadeUpHeroes.Record(1, Brunna, level: 25, rank: 3) } });
        Assert.Equal($"{level}", window.ViewRoot!.Search("Image_Level")!.GetBelow<Text>()!.Value);
    }

    [Fact]
    public void A_second_list_of_guests_adds_the_new_ones_and_sends_nobody_away()
    {
        var row = ConfZombie.array[0].sn;
        var handler = new SCCzombieHandler();
        handler.OnSCZombieInit(new() { zombies = [new() { id = 1, confId = row }, new() { id = 2, confId = row }] });
        handler.OnSCZombieInit(new() { zombies = [new() { id = 2, confId = row }, new() { id = 3, confId = row }] });
        Assert.Equal([1L, 2, 3], ZombieModel.Instance.GetAllKeys());
    }

    [Fact]
    public void Heroes_who_join_together_are_shown_one_after_the_other()
    {
        var handler = new SCCheroHandler();
        handler.OnSCObtainHero(new() { result = true, heroId = 1 });
        handler.OnSCObtainHero(new() { result = true, heroId = 2 });
        foreach (var id in (long[])[1, 2])
        {
            Host.StepUntil(() => WindowManager.IsOpen(Info));
            var window = (Window_HeroInfoScript)WindowManager.GetWindow(Info)!;
            Assert.Equal(id, window.HeroData.ID);
            window.closeUI();
        }

        Assert.False(HeroModel.Instance.IsShowingHero);
    }

    [Fact]
    public void Where_bread_is_spent_a_bar_shows_how_full_its_store_is_and_a_tap_says_what_it_holds()
    {
        var bread = Open(WindowType.WINDOW_HEROLEVELUP, new Window_HeroLevelUpScript.Param(Heroes[0], FromHeroLevelUp)).Search("Rect_Tok")!;
        Assert.Equal(0.84f, bread.GetBelow<Slider>()!.Value, 0.001f);

        Hand.Tap(bread);
        Assert.Contains("hold 1000.", Words(Tips.Shown(TipsType.CommonTips)));
    }

    [Fact]
    public void The_training_list_opens_far_down_with_its_first_row_whole()
    {
        var page = Open(WindowType.WINDOW_HEROLEVELUP, new Window_HeroLevelUpScript.Param(Heroes[0], FromHeroLevelUp));
        var list = page.Search("List")!.Get<ScrollViewLoop>()!;
        var rowsAbove = list.Content!.AnchoredPosition.Y / (list.ChildSize.Y + list.Spacing);
        Assert.Equal(1, rowsAbove, 0.01f);
    }

    [Fact]
    public void Visits_to_a_hundred_heroes_leave_no_object_behind()
    {
        var heroes = MadeUpHeroes.Load(120);
        Array.ForEach(heroes[..20], Visit);
        var before = Stage.ObjectCount;
        Array.ForEach(heroes[20..], Visit);
        Assert.Equal(before, Stage.ObjectCount);

        void Visit(HeroData hero)
        {
            var window = ShowInfo(hero, FromHeroList);
            Host.StepUntil(() => window.ViewRoot!.GetBelow<Figure>() is not null);
            window.closeUI();
            Host.Step();
        }
    }

    [Fact]
    public void Only_the_figure_that_was_asked_for_last_arrives()
    {
        var display = ShowInfo(Heroes[0], None).ViewRoot!.GetBelow<HeroDisplayHandle>()!;
        List<int> arrived = [];
        foreach (var hero in Heroes[1..4]) display.SetData(hero.ConfContract, false, () => arrived.Add(hero.ConfContract.sn));

        Host.StepUntil(() => arrived.Count > 0);
        Host.StepSeconds(0.3f);

        Assert.Equal([Odo], arrived);
        Assert.StartsWith("Odo", Assert.Single(display.SceneObject.GetAllBelow<Figure>()).Name);
    }

    [Fact]
    public void A_hero_without_a_row_is_logged_and_left_out_and_badges_follow_those_who_leave()
    {
        var joining = MadeUpHeroes.Record(30, Odo);
        joining.isNew = true;
        var handler = new SCCheroHandler();

        handler.OnSCContractHeroUpdate(new() { add = { new DContractHero { id = 31, confId = 77, isNew = true }, joining } });
        Assert.Contains("confId:77", Assert.Single(TakeErrors()));
        Assert.Equal((21, 1), (HeroModel.Instance.Length, RedDotManager.Instance.GetPoint(RedDotType.HeroListAll)));

        handler.OnSCContractHeroUpdate(new() { del = { 30 } });
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.HeroListAll));
    }

    [Theory]
    [InlineData(ImpactType.LAST_HURT, 200, 1000, 4000, 4000)]
    [InlineData(ImpactType.LAST_HURT, 19, 9, 2, 3)]
    [InlineData(ImpactType.LAST_HURT_PLUS, 999, 1, 0, 1)]
    [InlineData(ImpactType.LAST_POWER, -7, 50, 7, 14)]
    [InlineData(53, 7, 50, 14, 7)]
    [InlineData(7, 7, 50, 7, 7)]
    public void An_effect_of_two_turns_shows_its_number_also_beyond_its_last_level(
        int type, int rate, int attack, int forHero, int forMonster)
    {
        var impact = new ConfImpact { type = type, rate = [1, rate], buffTime = [2] };
        Assert.Equal(forHero, SkillTexts.HeroNumber(impact, level: 3, attack, asTalent: false));
        Assert.Equal(forMonster, SkillTexts.MonsterNumber(impact, level: 3, attack));
    }

    [Fact]
    public void Every_hero_s_skill_is_told_in_whole_lines()
    {
        Assert.All(Heroes, hero =>
        {
            var effects = SkillTexts.EffectsOf(ConfSkill.Get(hero.ConfContract.specialSkill)!);
            var lines = SkillTexts.ForHero([404, .. effects], level: 8, hero.Attack).ToList();
            Assert.Equal(effects.Length, lines.Count);
            Assert.DoesNotContain(lines, line => line.Contains('{') || line.Contains(" 0 "));
        });
    }
}
