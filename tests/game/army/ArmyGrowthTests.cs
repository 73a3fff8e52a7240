namespace Tessaroon.Game.Tests;

/// <summary>Troops and artifacts, from the building's ring to the result and back.</summary>
public sealed class ArmyGrowthTests : GameTest
{
    private const int LabPlot = 1005, MinePlot = 1007, First = 101;

    public ArmyGrowthTests() => Player.Command("put me 1001 106", $"put me {LabPlot} 1003", $"put me {MinePlot} 1201");

    private static PlayerModel Me => PlayerModel.Instance;

    [Fact]
    public void A_troop_reaches_the_level_that_the_preview_showed()
    {
        Player.Command("troop me 30102 1", "troop me 30101 3", "troop me 30201 1");
        var bread = Me.Food;
        TrainFirstTroopWith(102, 103);
        Player.Wait(1);
        Assert.Equal(("2", "10/80"), (Player.Text("Target/Level/Then"), Player.Text("Target/Level/Bar")));
        Assert.Equal("[buff1, 1]", string.Concat(Window_TroopLevelUpScript.addbuff));

        Player.Tap("Window/Grow", times: 2);
        Player.Window(WindowType.Window_TroopLevelUpResult);

        Assert.Equal(("Level 2", "10/80"), (Player.Text("Front/Ribbon"), Player.Text("Plate/Level/Bar")));
        Assert.Equal((bread - 250, 3), (Me.Food, TroopModel.Instance.Length));
        Assert.False(Player.IsOpen(WindowType.Window_TroopAnimation));
        Player.Tap("GameButton_OK");
        Assert.Equal(("2", "0/10"), (Player.Text("Target/Level/Now"), Player.Text("Window/Chosen")));
    }

    [Fact]
    public void A_rare_troop_is_asked_about_and_missing_bread_is_bought_with_gems()
    {
        Player.Command("troop me 30103 2", $"give me bread {100 - Me.Food}", "give me gems 100");
        var gems = Me.Gem;
        TrainFirstTroopWith(102);
        Player.Tap("Window/Grow");
        Assert.Empty(Player.Sent.OfType<CSTroopUpgrade>());
        Player.Tap("GameButton_Yes");
        Player.Tap("Rect_Tok/GameButton_Add");
        Player.Escape();
        Player.Tap("GameButton_GetWith");
        Player.Window(WindowType.Window_TroopLevelUpResult);

        Assert.Equal((0, gems - Me.GetLackTokForGem(75, Me.TableFood)), (Me.Food, Me.Gem));
        Assert.Equal(55, TroopModel.Instance.All.Single().Exp);
    }

    [Fact]
    public void Locking_a_chosen_troop_takes_it_out_of_the_choice_for_good()
    {
        Player.Command("troop me 30102 1", "troop me 30101 1");
        TrainFirstTroopWith(102);

        Player.Tap("Window_TroopLevelUp/GameButton_Info");
        Player.Tap("GameButton_UnLock");
        Assert.True(Player.Shows("GameButton_Lock"));
        Player.Escape();
        Player.Tap(TroopCell(WindowType.Window_TroopLevelUp, 102));

        Assert.Equal("0/10", Player.Text("Window/Chosen"));
        Assert.True(Player.Sees("Locked"));
        Assert.Equal([Player.Words(ArmyRefusals.Locked)], Player.Tips);
    }

    [Fact]
    public void A_troop_that_a_team_uses_is_refused_as_material_with_a_tip()
    {
        Player.Command("grow me", $"put me {LabPlot} 1010");
        var carried = TroopModel.Instance.All.First(troop => troop.Teams is { Count: > 0 });
        var pupil = TroopModel.Instance.GetSameRelationTroops(carried.ConfTroops!.relation).MinBy(troop => troop.Level)!;
        Player.Do(() => WindowManager.ShowWindow(WindowType.Window_TroopLevelUp, new Window_TroopLevelUpScript.Param(pupil)));

        Player.Tap(TroopCell(WindowType.Window_TroopLevelUp, carried.ID));

        Assert.Equal("0/10", Player.Text("Window/Chosen"));
        Assert.Equal([Player.Words(ArmyRefusals.InTeam)], Player.Tips);
    }

    [Fact]
    public void A_plain_troop_that_was_trained_is_asked_about_before_it_goes()
    {
        Player.Command("grow me", $"put me {LabPlot} 1010");
        var trained = TroopModel.Instance.All.First(troop => troop is { Star: < 3, Level: > 1, Hindrance: null });
        Player.Command($"troop me {trained.ConfTroops!.sn} 1");
        var pupil = TroopModel.Instance.All.MaxBy(troop => troop.ID)!;
        Player.Do(() => WindowManager.ShowWindow(WindowType.Window_TroopLevelUp, new Window_TroopLevelUpScript.Param(pupil)));

        Player.Tap(TroopCell(WindowType.Window_TroopLevelUp, trained.ID));
        Player.Tap("Window/Grow");

        Assert.Empty(Player.Sent.OfType<CSTroopUpgrade>());
        Assert.True(Player.Shows("GameButton_Yes"));
    }

    [Fact]
    public void An_artifact_is_trained_although_the_line_breaks_and_the_film_is_skipped()
    {
        Player.Command("artifact me 40101 1", "artifact me 40103 1");
        var bread = Me.Food;
        Grow("GameButton_LevelUp", WindowType.Window_ArtifactLevelUp, 102);
        var power = Player.Text("Target/Rect_Power");
        Player.GameLine.CutAt("SCEquipmentLevelUp", Cut.Midway);

        Player.Tap("Window/Grow");
        Player.Window(WindowType.Window_ArtifactAnimation);
        Player.Tap(new Vector2(540, 900), times: 2);
        Player.Window(WindowType.Window_ArtifactLevelUpResult);
        Player.Wait(3);

        var hammer = ArtifactModel.Instance.GetArtifactDatas().Single();
        Assert.Equal((2, 164, power, bread - 180), (hammer.Level, hammer.Exp, $"{hammer.Power}", Me.Food));
        Assert.True(Player.IsOpen(WindowType.Window_ArtifactLevelUpResult));
    }

    [Fact]
    public void An_artifact_evolves_only_with_its_own_kind_and_enough_zest()
    {
        Player.Command("artifact me 40101 2", "artifact me 40103 1");
        Grow("GameButton_Evolve", WindowType.Window_ArtifactEvolve, 103, 102);
        Player.TapDisabled("Window/Grow");
        Assert.True(Player.Sees(Player.Words("insufficient_artifact_resources_desc_001")));
        Player.Escape();

        Player.Command("give me zest 8");
        Player.Tap("Window/Grow");
        Player.Window(WindowType.Window_ArtifactEvolveResult);

        Assert.Equal(("Rank 1", 0), (Player.Text("Front/Ribbon"), Me.Serum));
        Assert.Equal([First, 103], ArtifactModel.Instance.GetArtifactDatas().Select(artifact => artifact.Id));
    }

    [Fact]
    public void A_trained_artifact_is_asked_about_before_its_twin_uses_it_up()
    {
        Player.Command("artifact me 40101 2", "artifact me 40103 1", "give me zest 8");
        Player.Ask<SCEquipmentLevelUp>(new CSEquipmentLevelUp { targetId = 102, useIds = { 103 } });
        Grow("GameButton_Evolve", WindowType.Window_ArtifactEvolve, 102);

        Player.Tap("Window/Grow");

        Assert.Empty(Player.Sent.OfType<CSEquipmentUpgrade>());
        Assert.True(Player.Shows("GameButton_Yes"));
    }

    [Fact]
    public void A_tap_on_a_value_of_a_troop_or_an_artifact_explains_it()
    {
        Player.Command("troop me 30102 1", "artifact me 40101 1");
        Player.Tap("Dock/Bag");
        Player.Tap("Tabs/Troops");
        Player.Tap("Troop/Cell");
        Player.Tap("Rect_Buff1");
        Assert.True(Player.Sees(Player.Words("ui_tips_content_Attack")));
        Player.Escape();

        Player.Do(() => Window_ArtifactInfoScript.OpenToGrow(ArtifactModel.Instance.GetArtifactDatas().Single()));
        Player.Tap("Rect_Defence");
        Assert.True(Player.Sees(Player.Words("ui_tips_content_Defense")));
    }

    [Fact]
    public void A_new_troop_lights_the_bag_until_the_player_has_looked()
    {
        Player.Command("troop me 30102 1");
        Assert.True(Player.Shows("Dock/Bag/RedDot"));

        Player.Tap("Dock/Bag");
        Player.Tap("Tabs/Troops");
        Assert.True(Player.Sees("Boar Riders") && Player.Shows("Rect_New"));
        Player.LogInAgain();

        Assert.False(Player.Shows("Dock/Bag/RedDot"));
    }

    [Theory]
    [InlineData(1201)]
    [InlineData(1207)]
    public void A_rail_mine_of_any_level_only_leads_to_the_artifacts(int row)
    {
        Player.Command("put me 1001 112", $"put me {MinePlot} {row}");

        Assert.Equal([eBuildSelect.Info, eBuildSelect.ArtifactInventory], RingOptions.Of(HomeModel.Instance.GetBuildingByGId(MinePlot)!));
    }

    private void TrainFirstTroopWith(params int[] materials)
    {
        Player.ChooseInRing(LabPlot, "Btn_Troops");
        Player.Tap(TroopCell(WindowType.Window_TroopList, First));
        foreach (var id in materials) Player.Tap(TroopCell(WindowType.Window_TroopLevelUp, id));
    }

    private void Grow(string button, int window, params int[] materials)
    {
        Player.ChooseInRing(MinePlot, "Btn_ArtifactInventory");
        Player.Tap(ArtifactCell(WindowType.Window_ArtifactInventory, First));
        Player.Tap(button);
        foreach (var id in materials) Player.Tap(ArtifactCell(window, id));
    }

    private SceneObject TroopCell(int window, int id) =>
        Player.Window(window).GetAllBelow<TroopsItem_New>().First(cell => cell.troopID == id).SceneObject;

    private SceneObject ArtifactCell(int window, int id) =>
        Player.Window(window).GetAllBelow<ArtifactCell>().First(cell => cell.Artifact?.Id == id).SceneObject;
}
