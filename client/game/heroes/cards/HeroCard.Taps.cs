/*
 * Decides what a tap on a hero card does, according to its openHeroInfoType. OnClickHero hands the
 * hero to Tapped, which either calls an action at once or first goes through a selection. Helpers
 * and farewells are kept in static lists of their windows, which all cards share, and are changed
 * before ClickAciton runs, so that its listener finds the new state.
 */
using static Tessaroon.Client.OpenHeroInfoType;

namespace Tessaroon.Client;

public abstract partial class HeroCard
{
    public void OnClickHero()
    {
        if (Image_NoTouch.Active) Log.Error("#Error# Image_NoTouch.activeSelf = ture");
        else if (HeroData is { } hero) Tapped(hero);
    }

    public void ShowHeroInfo()
    {
        if (HeroData is { } hero && !GuideManager.Instance.IsGuide) HeroModel.OpenWindowHeroInfo(hero, None);
    }

    public virtual void DownTeam()
    {
        if (openHeroInfoType == FromEditTeam) EventHelper.Do(ClickAciton, null);
    }

    public void ClickNoData()
    {
        if (openHeroInfoType == FromRaids) EventHelper.Do(ClickNoDataAction);
    }

    /// <summary>Asks before an ascended hero is used up.</summary>
    public void ShowEvolutionChoice()
    {
        // Kept now, so that the answer concerns this hero even if the card shows another by then.
        var hero = HeroData;
        // Mind the slots: the cancel button goes ahead, and the notarize button only closes.
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("UI_Artifact_Panel_Evolve_btn"), GameText.Of("UI_hero_evolve_tips_desc"),
            NotarizeAc: Close, CancelAc: GoAhead, NotarizeID: "level_up_high_rarity_btn_001", CancelID: "level_up_high_rarity_btn_002",
            OpenType: OpenTwiceNotarizeType.TwoButton_Ok_Cancel));

        static void Close() => WindowManager.HideWindow(WindowType.Window_TwiceNotarize);

        void GoAhead()
        {
            EventHelper.Do(ClickAciton, hero);
            Close();
        }
    }

    protected virtual void Tapped(HeroData hero)
    {
        switch (openHeroInfoType)
        {
            case FromHeroList or FromEditTeam or FromDispatch:
                EventHelper.Do(ClickAciton, hero);
                break;
            // Without an action to call, the tap changes no helpers either.
            case FromHeroLevelUp when ClickAciton is not null:
                ToggleHelper(hero);
                break;
            case FromRaids:
                EventHelper.Do(ClickNoDataAction);
                break;
            case FromHeroBreakUp:
                ToggleFarewell(hero);
                break;
            case FormEvolution:
                OfferForEvolution(hero);
                break;
        }
    }

    private void ToggleHelper(HeroData hero)
    {
        var helpers = Window_HeroLevelUpScript.ReturnHeroDatas;
        // RemoveAll has already taken the hero out if it was in, so the limits concern only one
        // that joins. With a full list, a tap on a chosen helper still removes it, while a tap on
        // another shows the tip and changes nothing.
        var joins = helpers.RemoveAll(helper => helper.ID == hero.ID) == 0;
        if (joins && (Window_HeroLevelUpScript.IsMax || helpers.Count >= Lesson.MostHelpers))
        {
            TipManager.Instance.ShowErrorTip(Window_HeroLevelUpScript.IsMax ? "UI_Window_HeroLevelUp_15" : "select_hero_max_desc_001");
            return;
        }

        if (joins) helpers.Add(hero);
        ShowEffect(joins);
        EventHelper.Do(ClickAciton, hero);
    }

    private void ToggleFarewell(HeroData hero)
    {
        // Remove returns false when the id was not in the list, which means that the hero joins.
        var joins = !Window_HeroBreakUp.SelectHeroDatas.Remove(hero.ID);
        if (joins) Window_HeroBreakUp.SelectHeroDatas.Add(hero.ID);
        ShowEffect(joins);
        EventHelper.Do(ClickAciton, hero);
    }

    private void OfferForEvolution(HeroData hero)
    {
        // A refusal can be silent. A hero of rank 2 or above is asked about only while unmarked; a
        // marked one goes straight to the action.
        if (!EvolutionChoice.Accepts(hero, IsMarked, out var tipKey))
        {
            if (tipKey is not null) TipManager.Instance.ShowErrorTip(tipKey);
        }
        else if (hero.Rank >= 2 && !IsMarked)
        {
            ShowEvolutionChoice();
        }
        else
        {
            EventHelper.Do(ClickAciton, hero);
        }
    }
}
