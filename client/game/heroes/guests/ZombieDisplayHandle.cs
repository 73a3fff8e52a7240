namespace Tessaroon.Client;

/// <summary>A sleepwalker's figure in a window. Hiding the display clears it.</summary>
public sealed class ZombieDisplayHandle : FigureDisplay
{
    private ConfZombie? _confZombie;

    [Uncalled]
    public Transform skeletonParentTf => bodyParentTf;

    /// <summary>Does nothing for the kind that is shown or on its way already.</summary>
    public void SetData(ConfZombie confZombie, Action? loadAssetCallback = null)
    {
        if (_confZombie?.sn == confZombie.sn) return;
        DestroyHeroBody();
        _confZombie = confZombie;
        ShowStill("MonsterSmallImage_common", default, Vector2.One);
        Load(confZombie.skeleton, loadAssetCallback);
    }

    public override void Dispose()
    {
        _confZombie = null;
        base.Dispose();
    }

    protected override void Arrange(Figure figure) => figure.Frozen = false;

    protected override void OnDisable() => Dispose();
}
