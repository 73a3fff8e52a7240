using static Tessaroon.Client.OpenHeroInfoType;
using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Client.Tests;

public sealed class HeroCardTests : HeroTest
{
    private HeroItem_New Card => field ??= HeroItem_New.GetHeroItem(LayerManager.UIRootObject!);

    [Theory]
    [InlineData(FromHeroBreakUp, Dorro, 1, true, "Locked")]
    [InlineData(FromHeroBreakUp, Basko, 1, false, "Below 4 stars")]
    [InlineData(FromHeroBreakUp, Brunna, 2, false, "Ascended")]
    [InlineData(FromHeroBreakUp, Brunna, 1, false, null)]
    [InlineData(FromHeroLevelUp, Odo, 1, true, "Locked")]
    [InlineData(FromHeroList, Odo, 1, true, null)]
    public void A_card_names_the_first_reason_against_its_hero_and_then_ignores_taps(
        OpenHeroInfoType context, int row, int rank, bool isLocked, string? reason)
    {
        var hero = HeroData.From(MadeUpHeroes.Record(99, row, rank: rank));
        hero.IsLock = isLocked;
        var taps = 0;

        Card.IniUI(hero, context, showteam: true, action: _ => taps++);
        Card.SceneObject.Find("GameButton_HeroInfo")!.Get<GameButton>()!.ExecuteClickEvent();

        Assert.Equal(reason, Card.Reason);
        Assert.Equal(reason is null ? 1 : 0, taps);
    }

    /// <summary>Lists fill their cards again while they scroll.</summary>
    [Fact]
    public void A_card_gives_way_under_the_finger_also_where_a_blocked_hero_stood_before()
    {
        Heroes[0].IsLock = true;
        Card.IniUI(Heroes[0], FromHeroLevelUp, showteam: true);
        Host.Step();

        Card.IniUI(Heroes[1], FromHeroLevelUp, showteam: true);

        Assert.Null(Card.Reason);
        Assert.True(Card.SceneObject.Find("GameButton_HeroInfo")!.Get<GameButton>()!.IsUsable);
    }

    [Theory]
    [InlineData(FromHeroLevelUp)]
    [InlineData(FromHeroBreakUp)]
    public void A_hero_who_is_needed_elsewhere_shows_in_which_teams(OpenHeroInfoType context)
    {
        EditTeamNewModel.Instance.SCTeamUpdate(new() { teams = [Team(1), Team(3)] });

        Card.IniUI(Heroes[0], context, showteam: true);

        Assert.Equal("In a team", Card.Reason);
        Assert.Equal("1, 3", Card.SceneObject.GetBelow<TeamTag>()!.SceneObject.GetBelow<Text>()!.Value);

        DTeam Team(int number) => new() { teamType = number, teamName = "", items = [new() { positionId = 1, heroId = Heroes[0].ID }] };
    }

    [Fact]
    public void A_hero_in_charge_cannot_be_chosen_as_a_helper()
    {
        MadeUpCity.Put(1004, eBuildingType.Farm).heroId = Heroes[0].ID;
        Card.IniUI(Heroes[0], FromHeroLevelUp, showteam: true);
        Assert.Equal("In charge", Card.Reason);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_teacher_stays_for_a_class_and_may_leave_during_a_research(bool isClass, int requests)
    {
        var camp = MadeUpCity.Put(1010, eBuildingType.TrainingCamp).buildingId;
        var work = new SCBuildingTrain { building = new() { buildingId = camp } };
        if (isClass) (work.buildId, work.leftTime) = (1, 60_000);
        else (work.researchId, work.researchLeftTime) = (1, 60_000);
        TrainModel.Instance.SCBuildingTrain(work);
        var card = HeroItem_NewNFT.GetHeroItem(LayerManager.UIRootObject!);
        card.IniUI(Heroes[0], FromAppointTrainHold);
        card.SetBuildingId(camp);

        card.DownTeam();

        Assert.Equal(requests, Sent.OfType<CSRelieveHero>().Count());
    }

    [Fact]
    public void Ten_helpers_are_taken_and_one_can_leave_also_at_the_cap()
    {
        foreach (var hero in Heroes[..11]) Choose(hero);
        Assert.Equal(Heroes[..10], Window_HeroLevelUpScript.ReturnHeroDatas);
        Assert.False(Card.IsMarked);

        Window_HeroLevelUpScript.IsMax = true;
        Choose(HeroData.From(Heroes[0].DContractHero));
        Choose(Heroes[10]);
        Assert.Equal(Heroes[1..10], Window_HeroLevelUpScript.ReturnHeroDatas);

        void Choose(HeroData hero)
        {
            Card.IniUI(hero, FromHeroLevelUp, showteam: true, action: _ => { });
            Card.OnClickHero();
        }
    }

    [Theory]
    [InlineData(false, false, false, true)]
    [InlineData(true, false, false, false)]
    [InlineData(false, true, true, false)]
    [InlineData(false, true, false, true)]
    public void An_evolution_takes_twins_until_it_has_enough(bool isFull, bool hasAssistants, bool hasTwins, bool isTaken)
    {
        var model = HeroModel.Instance;
        model.m_RemainOldHeroData = Heroes[0];
        model.IsAllDataFull = isFull;
        model.IsAssistantCardEnough = hasAssistants;
        model.IsMainCardEnough = hasTwins;
        var taken = false;

        Card.IniUI(HeroData.From(MadeUpHeroes.Record(99, Brunna)), FormEvolution, showteam: true, action: _ => taken = true);
        Card.OnClickHero();

        Assert.Equal(isTaken, taken);
    }

    [Fact]
    public void A_second_picker_over_the_same_view_takes_the_first_one_s_place()
    {
        var view = CellTemplates.Load("Window_Hero/PickerSheet").Copy(LayerManager.UIRootObject!.Transform);
        List<string> heard = [];
        new Window_HeroSelect(view, _ => heard.Add("first")).Open(animated: false);
        var picker = new Window_HeroSelect(view, hero => heard.Add(hero.Name));
        picker.Open(animated: false);

        view.GetBelow<SortMenu>()!.Options[(int)HeroListSortType.Name].ExecuteClickEvent();
        view.GetBelow<HeroCard>()!.OnClickHero();

        Assert.Equal(["Aldo Brightwell"], heard);
    }
}
