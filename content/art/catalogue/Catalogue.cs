namespace Tessaroon.Art;

/// <summary>Every picture of the game under its name "set/Name". Sets that the game asks for by icon type bear that type's name.</summary>
public static class Catalogue
{
    public static readonly IReadOnlyList<DrawingSet> Sets =
    [
        Of("theme", typeof(Theme)),
        Of("icons", typeof(Icons)),
        Of("item", typeof(ItemIcons), Icons.Energy.Drawing with { Name = "icon_item_4001" },
            Icons.Ticket.Drawing with { Name = "icon_item_5005" }, Icons.Flag.Drawing with { Name = "icon_item_flags" }),
        new("token", () => Icons.Tokens.Select(icon => icon.Drawing).Concat(CityPictures.Tokens).Concat(ShopArt.Tokens)
            .Concat(CampaignPictures.Energies).Concat(
            [Icons.Serum.Drawing with { Name = "icon_token_serum" }, Icons.Flag.Drawing with { Name = "icon_token_mine_war" }])),
        new("heroicon", () => Heroes.All.Select(Portrait.Of)),
        new("monstericon", () => Zombies.All.Concat(Zombies.Bosses).Select(Portrait.Of)),
        new("citizenicon", () => Citizens.All.Select(Portrait.Of)),
        new("herocard", () => Heroes.All.Select(HeroCard.Of).Append(HeroCardBack.Back)),
        new("herosmallimage", () => Stills.All),
        Of("heroframe", typeof(HeroFrames)),
        new("herotypeicon", () => Enum.GetValues<Element>().Select(each => Icons.Of(each).Drawing with { Name = each.ToString() })),
        Of("herostage", typeof(HeroStage)),
        new("herophoto", () => Heroes.All.Select(Portrait.Of)),
        new("headbgicon", () => [.. HeroFrames.Ground, Portrait.PlayerDefaultAvatar, .. AvatarArt.Grounds, .. AvatarArt.Rings]),
        new("headpinicon", () => AvatarArt.Pins),
        new("shop", () => Kit.Fields<Drawing>(typeof(ShopArt)).Concat(ShopArt.Goods)),
        new("summon", () => ItemIcons.Chests.Select(icon => icon.Drawing)),
        new("battlepassicon", () => ShopArt.QuestIcons),
        new("heroskillicon", () => Icons.Skills.Select(icon => icon.Drawing)),
        new("talent", () => Icons.Classes.Select(icon => icon.Drawing).Append(Icons.Sword.Drawing with { Name = "icon_talent_fighter" })
            .Concat(Kit.Fields<Drawing>(typeof(TalentArt)))),
        new("trainicon", () => ClassPictures.All),
        new("troopsicon", () => Kit.Fields<Drawing>(typeof(TroopArt)).Concat(HeroFrames.Frame).Concat(BuffIcons.All)),
        new("artifacticon", () => Kit.Fields<Drawing>(typeof(ArtifactArt)).Concat(HeroFrames.Ground).Concat(HeroFrames.Frame)),
        .. CampaignPictures.Sets,
        Of("chat", typeof(Emoji)),
        Of("raids", typeof(MedalEmblems)),
        new("setting", () => [Icons.Scroll.Drawing with { Name = "News" }, Icons.Friends.Drawing with { Name = "Forum" }]),
        Of("countryicon", typeof(Flags), Icons.Language.Drawing with { Name = "World" }),
        Of("tarot", typeof(TarotArt), MissionPictures.TarotSigns),
        new("missionicon", MissionPictures.Drawings),
        Of("battleuimatch", typeof(BoardArt), [.. BoardArt.ElementBadges]),
        Of("alliance", typeof(AllianceBanners), [Icons.Sun.Drawing, Icons.Sword.Drawing, Icons.Heart.Drawing, .. Kit.Fields<Drawing>(typeof(WarSigns))]),
        new("war", () => Kit.Fields<Drawing>(typeof(WarTable)).Concat(WarCamp.Camps())),
        new("buildingicon", () => Buildings.Drawings().Concat(LandPieces.Buses)),
        new("buildinghalo", Buildings.Halos),
        new("buildingfunction", () => CityPictures.Balloons.Concat(CityPictures.LevelPlates)),
        new("battleui", () => [Icons.Supplies.Drawing with { Name = "battle_frame_top_loot_resources" }]),
        Of("fight", typeof(FightPieces)),
        .. BattleStages.All.Select(stage => new DrawingSet(stage.Set, () => [stage.Picture])),
        Of("land", typeof(LandPieces)),
        Of("ground", typeof(GroundPieces)),
        Of("far", typeof(FarPieces)),
        Of("sky", typeof(SkyPieces)),
        new("effects", () => Kit.Fields<EffectArt>(typeof(Effects)).SelectMany(effect => effect.Drawings)),
        Of("backdrops", typeof(WindowBackdrops)),
        Of("guide", typeof(GuideArt)),
        new("ui_guide_scene_step_002", GuideArt.Sunrise),
        new("title", () => [TitlePicture.Scene, LogoArt.Logo]),
    ];

    public static DrawingSet? FindSet(string name) => Sets.FirstOrDefault(set => set.Name == name);

    public static Drawing? Find(string set, string name) => FindSet(set)?.Drawings.FirstOrDefault(drawing => drawing.Name == name);

    private static DrawingSet Of(string name, Type kit, params Drawing[] more) =>
        new(name, () => Kit.Fields<Drawing>(kit).Concat(Kit.Fields<Icon>(kit).Select(icon => icon.Drawing)).Concat(more));
}
