namespace Tessaroon.Client;

/// <summary>A row that finds its children when it is first filled, which may be while its list is still hidden.</summary>
public abstract class AllianceRow : Component
{
    private bool isBound;

    /// <summary>Call it before the children are used.</summary>
    protected void BindOnce()
    {
        if (isBound) return;

        isBound = true;
        SceneObject.Bind(this);
        OnBound();
    }

    /// <summary>Gives the buttons their actions.</summary>
    protected virtual void OnBound()
    {
    }
}
