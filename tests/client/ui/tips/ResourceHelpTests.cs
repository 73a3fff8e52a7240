namespace Tessaroon.Client.Tests;

/// <summary>The tables of other servers hold their own texts under these keys, and each place of the game asks for its own.</summary>
public sealed class ResourceHelpTests : EngineTest
{
    [Theory]
    [InlineData("main/new", "Top/Gems", "ui_tips_title_Gems", "ui_tips_content_Gems")]
    [InlineData("buildings/build", "Rect_Food", "ui_tips_title_Food", "ui_tips_content_Food", TokenNames.Food)]
    [InlineData("buildings/convert", "Rect_Mineral", "ui_tips_title_Iron", "ui_tips_content_Iron", TokenNames.Mineral)]
    [InlineData("raids/watchtower", "Rect_RaidEnergy", "ui_tips_title_RaidEnergy", "ui_tips_content_RaidEnergy")]
    [InlineData("workshops/camp", "Rect_People", "ui_tips_title_Recruits", "ui_tips_content_Recruits", TokenNames.Recruit)]
    [InlineData("army/artifact-train", "Rect_Token", "ui_tips_title_Ores", "ui_tips_content_tips_ore")]
    [InlineData("tarot/draw", "Rect_Food", "ui_tips_title_Food", "ui_tips_content_Food", TokenNames.Food)]
    [InlineData("raids/report", "Rect_Food", "ui_tips_title_Food", "ui_tips_content_Food", TokenNames.Food)]
    [InlineData("raids/report", "Rect_Serum", "ui_tips_title_serum", "ui_tips_text_Serum")]
    [InlineData("alliance/create", "Rect_Gem", "ui_tips_title_Serum", "ui_tips_text_Serum")]
    [InlineData("titans/tab", "Rect_BossEnergy", "ui_tips_title_TitanEnergy", "ui_tips_content_TitanEnergy")]
    [InlineData("titans/attack-over", "Rect_BossEnergy", "ui_tips_title_TitanEnergy", "ui_tips_content_TitanEnergy")]
    [InlineData("result/victory", "Won/Experience", "ui_tips_title_Experience", "ui_tips_content_Experience")]
    [InlineData("result/victory", "TokenForBattleResult(Clone)", "ui_tips_title_Food", "ui_tips_content_tips_Food")]
    [InlineData("result/raid", "icon_resource_iron", "ui_tips_title_Iron", "ui_tips_content_tips_Iron")]
    [InlineData("missions/claim", "ItemBoxForMission(Clone)", "ui_tips_title_Gems", "ui_tips_content_Gems")]
    public void A_resource_speaks_in_the_words_that_a_server_has_for_the_place(
        string scene, string sign, string titleKey, string textKey, string? store = null)
    {
        Assert.True(new ScenePlayer(new(typeof(Shell).Assembly), new PackedAssets(ContentFolders.Data)).Show(scene));
        Host.Settle();
        Host.StepSeconds(1);
        ConfKey.Get(titleKey)!.English = "Their name";
        ConfKey.Get(textKey)!.English = store is null ? "Their words" : "There is room for {0}";

        Stage.FindAll<GameButton>().First(button => button.SceneObject.Path.EndsWith($"/{sign}", StringComparison.Ordinal)).Click();

        var tip = TipManager.Instance.Shown(TipsType.CommonTips)!.GetAllBelow<Text>();
        Assert.Equal("Their name", tip[0].Value);
        Assert.EndsWith(store is null ? "Their words" : $"There is room for {PlayerModel.Instance.StoreLimit(store)}", tip[^1].Value);
    }
}
