namespace Tessaroon.Client;

/// <summary>The gas balloon of the school bus, and the flight of its cans.</summary>
public sealed class HomeGasonlineMgr(SceneObject place)
{
    private const int FlyingCans = 5;

    private BuildingBalloonMgr? m_BalloonMgr;
    private BuildingBalloon? mPao;

    public void OnOpen()
    {
        m_BalloonMgr ??= new(place.Transform);
        m_BalloonMgr.CheckGasonline();
        mPao = m_BalloonMgr.GetGasBall();
    }

    public void SetGasVisible(bool isShow)
    {
        if (mPao.IsAlive) mPao.SceneObject.Active = isShow;
    }

    public void HarvestRes()
    {
        ResourceHarvestManager.Instance.Play(eHarvestTarget.Gasonline, 0, place.Transform, default, FlyingCans, Arrived);

        void Arrived()
        {
            Log.Info("HarvestRes=====gas====end");
            SetGasVisible(false);
        }
    }

    /// <summary>The balloon lies beside the screen, and would outlive it.</summary>
    public void Dispose() => m_BalloonMgr?.Dispose();
}
