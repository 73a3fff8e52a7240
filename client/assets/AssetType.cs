/*
 * Ties each kind of asset to a path pattern and an extension, which the loaders combine with a
 * name: "x" as HeroPic lies at HeroPic/x.png below the root. The parts must be constants, as
 * attributes accept nothing else.
 */
namespace Tessaroon.Client;

/// <summary>Says in which folder an asset lies and which extension it has.</summary>
public enum AssetType
{
    /// <summary>
    /// The extension is empty here, so the pattern adds none to the name.
    /// </summary>
    [AssetTypeInfo(AssetNames.Root + "FirstLoad/{0}", "")] FirstLoad,
    [AssetTypeInfo(AssetNames.Root + "ExcelData/{0}", ".bytes")] ExcelDataBytesFile,
    /// <summary>
    /// The name is that of a whole set; the single picture is then looked up inside it.
    /// </summary>
    [AssetTypeInfo(AssetNames.PictureSets + "{0}", AssetNames.TemplateExtension)] IconObjectDictionary,
    [AssetTypeInfo(AssetNames.Root + "HeroPic/{0}", ".png")] HeroPic,
    [AssetTypeInfo(AssetNames.Root + "MonsterPic/{0}", ".png")] MonsterPic,
    [AssetTypeInfo(AssetNames.Root + "SummonAddPic/{0}", ".png")] SummonAddPic,
    [AssetTypeInfo(AssetNames.Root + AssetNames.ArtifactDirectory + "/{0}", ".png")] ArtifactSkeleton,
    [AssetTypeInfo(AssetNames.Views + "{0}", AssetNames.TemplateExtension)] GameUI,
    [AssetTypeInfo(AssetNames.Root + "BattleScreen/{0}", ".png")] BattleScreen,
    [AssetTypeInfo(AssetNames.Root + "EffectForBattle/{0}", AssetNames.TemplateExtension)] ParticleForBattle,
    [AssetTypeInfo(AssetNames.Root + "EffectForUI/{0}", AssetNames.TemplateExtension)] ParticleForUI,
    [AssetTypeInfo(AssetNames.Figures + "{0}", AssetNames.TemplateExtension)] Skeleton,
    [AssetTypeInfo(AssetNames.Music + "{0}", ".ogg")] Music,
    [AssetTypeInfo(AssetNames.Sounds + "{0}", ".ogg")] Sound,
}
