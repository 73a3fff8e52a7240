namespace Tessaroon.Client;

/// <summary>Shows one figure by its name, which is loaded when it is asked for.</summary>
public sealed class MonsterFigure : Component
{
    private string? shown;
    private bool isLoading, isAsleep;

    /// <summary>Nobody is left to wait for, also when the figure is missing.</summary>
    internal bool IsReadyToShow => !isLoading && SceneObject.GetBelow<Figure>()?.Data?.TryPlace() != false;

    /// <param name="name">Null or empty shows none.</param>
    /// <param name="isAsleep">Plays the clip "sleep", if the figure has one.</param>
    public void Show(string? name, float scale, bool isAsleep = false)
    {
        Transform.Scale = new(scale);
        this.isAsleep = isAsleep;
        if (name == shown)
        {
            Pose();
            return;
        }

        shown = name;
        EngineUtil.ClearChildrenImmediate(Transform);
        isLoading = false;
        if (string.IsNullOrEmpty(name)) return;
        isLoading = true;
        AssetManager.Instance.LoadOneAssetItemAsync<SceneObject>(name, AssetType.Skeleton, loaded => Stand(name, loaded), owner: this);
    }

    private void Stand(string name, LoadAssetItem loaded)
    {
        // Another may have been asked for meanwhile, or the same twice.
        if (name != shown) return;
        isLoading = false;
        if (Transform.ChildCount > 0 || loaded.Obj is not SceneObject template) return;
        var figure = template.Copy(Transform);
        figure.Transform.LocalPosition = default;
        figure.GetBelow<Figure>()?.Touchable = false;
        Pose();
    }

    private void Pose()
    {
        if (SceneObject.GetBelow<Figure>() is not { Data: { Moves: [var standing, ..] } data } figure) return;
        var move = (isAsleep ? data.FindMove("sleep") : null) ?? standing;
        if (figure.Track(0).Move != move) figure.Play(move.Name);
    }
}
