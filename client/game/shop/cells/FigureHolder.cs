namespace Tessaroon.Client;

/// <summary>Loads a figure by name and keeps exactly one: the latest that was asked for.</summary>
public sealed class FigureHolder : Component
{
    private string? wanted;

    public float FigureScale { get; set; } = 1;

    public Vector2 FigurePosition { get; set; }

    /// <summary>It stands still in its first pose.</summary>
    public bool Frozen { get; set; }

    /// <summary>For a figure that arrives after its cell has been greyed.</summary>
    public bool IsGrey { get; set; }

    public void Show(string name)
    {
        if (name == wanted) return;
        wanted = name;
        EngineUtil.ClearChildrenImmediate(Transform);
        AssetManager.Instance.LoadOneAssetItemAsync<SceneObject>(name, AssetType.Skeleton, loaded => Place(name, loaded), owner: this);
    }

    private void Place(string name, LoadAssetItem loaded)
    {
        if (name != wanted || Transform.ChildCount > 0 || loaded.Obj is not SceneObject template) return;
        var body = template.Copy(Transform);
        body.Transform.Scale = new(FigureScale);
        body.Transform.LocalPosition = FigurePosition;
        if (body.GetBelow<Figure>() is not { } figure) return;
        figure.Material = IsGrey ? Material.Grey : Material.Normal;
        figure.Touchable = false;
        figure.Play("idle");
        figure.Frozen = Frozen;
    }
}
