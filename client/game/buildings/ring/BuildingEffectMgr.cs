namespace Tessaroon.Client;

/// <summary>The dust over one building while it is worked on, and the celebration when the work is done.</summary>
public sealed class BuildingEffectMgr(Transform mTransform, Transform buildingIcon)
{
    private static readonly Vector2 Crouched = new(1.14f, 0.72f), Stretched = new(0.92f, 1.16f);

    private SceneObject? buildingEffectGo, buildDoneEffectGo;

    public void CheckBuilding(bool isBuilding)
    {
        if (!isBuilding) RemovePooledEffect(ref buildingEffectGo);
        else buildingEffectGo ??= SetEffectObj("building_effect_build_upgrade_001", false);
    }

    public void SetBuildDoneEffect()
    {
        // Under a page the effect could not run out, and would greet the player late.
        if (!mTransform.SceneObject.ActiveInHierarchy) return;
        RemovePooledEffect(ref buildingEffectGo);
        buildDoneEffectGo = SetEffectObj("building_effect_build_done_001", true);
        buildDoneEffectGo?.Transform.MoveFirst();
        Bounce();
    }

    /// <summary>It has just been set down on another plot.</summary>
    public void SetArrivalEffect()
    {
        if (!mTransform.SceneObject.ActiveInHierarchy) return;
        buildDoneEffectGo = SetEffectObj("building_effect_arrival", true);
        Bounce();
    }

    /// <param name="audoVisible">The effect goes back to its pool by itself when it has run out.</param>
    public SceneObject? SetEffectObj(string effectName, bool audoVisible)
    {
        if (PoolInstantiater.GetPoolObject(effectName, default, isUI: true, audoVisible: audoVisible) is not { } effect) return null;
        effect.Active = true;
        effect.Transform.SetParent(mTransform);
        effect.Transform.Scale = Vector2.One;
        effect.Transform.LocalPosition = new(0, buildingIcon.Height / 2);
        return effect;
    }

    public void RemovePooledEffect(ref SceneObject? effect)
    {
        // One that has run out may be playing over another building by now.
        if (effect.IsAlive && effect.Transform.Parent == mTransform)
        {
            effect.Transform.SetParent(PoolManager.SingleTon.Transform);
            if (effect.Active) PoolInstantiater.UnSpawn(true, effect);
        }

        effect = null;
    }

    public void RemoveBuildingEffect() => RemovePooledEffect(ref buildDoneEffectGo);

    public void Dispose()
    {
        RemovePooledEffect(ref buildingEffectGo);
        RemovePooledEffect(ref buildDoneEffectGo);
    }

    private void Bounce()
    {
        buildingIcon.Scale = Crouched;
        new Sequence(buildingIcon)
            .Append(buildingIcon.ScaleTo(Stretched, 0.2f))
            .Append(buildingIcon.ScaleTo(1, 0.35f).Eased(Ease.OutBack));
    }
}
