namespace Tessaroon.Client;

/// <summary>A model that is loaded when it is made, and saved whenever the game pauses or ends.</summary>
public class ModelStoreable : Model, IStoreable
{
    private readonly string path;

    public ModelStoreable(string path, object? bindSource = null) : base(null, bindSource)
    {
        this.path = path;
        AppManager.AddStoreable(this, autoLoad: true);
    }

    public virtual string Path => path;

    public virtual void Load(IDictionary<string, object?> data) { }

    public virtual void Save(IDictionary<string, object?> data) { }

    public override void Dispose()
    {
        base.Dispose();
        AppManager.RemoveStoreable(this);
    }
}
