/*
 * Puts the moving objects of a building under its root: one plume for each child of its shape, and
 * one map effect chosen by its type. Show can be called again on any refresh, since it rebuilds
 * the plumes only for a different shape and asks for the effect once.
 */
namespace Tessaroon.Client;

/// <summary>What moves on a building: the smoke of its chimneys, and the effect of its trade.</summary>
internal sealed class BuildingLife(SceneObject root)
{
    private readonly List<SceneObject> plumes = [];
    private BuildingShape? shape;
    private bool hasMapEffect;

    public void Show(eBuildingType type, BuildingShape? newShape)
    {
        if (newShape != shape) Light(newShape);
        if (hasMapEffect || MapEffectOf(type) is not { } effect) return;
        // Set before the load has ended, so that a second Show in the meantime doesn't ask for
        // another copy.
        hasMapEffect = true;
        AssetManager.Instance.LoadOneAssetItemAsync<SceneObject>(effect, AssetType.ParticleForUI, ShowMapEffect, owner: root);
    }

    private static string? MapEffectOf(eBuildingType type) => type switch
    {
        eBuildingType.TrainingCamp => "effect_map_training_1",
        eBuildingType.Mine => "effect_map_screen_glow_1",
        eBuildingType.Farm => "effect_map_farm_1",
        eBuildingType.Magic => "effect_map_workshop_1",
        _ => null,
    };

    private void ShowMapEffect(LoadAssetItem loaded) => (loaded.Obj as SceneObject)?.Copy(root.Transform).Transform.LocalPosition = default;

    private void Light(BuildingShape? newShape)
    {
        plumes.ForEach(plume => plume.Destroy());
        plumes.Clear();
        shape = newShape;
        if (shape is null) return;
        foreach (var chimney in shape.Transform.Children)
        {
            // The chimney's name picks the plume to copy, so root must hold an object of that
            // name.
            var plume = root.Find(chimney.SceneObject.Name)!.Copy(root.Transform);
            plume.Transform.LocalPosition = chimney.LocalPosition;
            plume.Transform.Scale = chimney.Scale;
            plume.Active = true;
            plumes.Add(plume);
        }
    }
}
