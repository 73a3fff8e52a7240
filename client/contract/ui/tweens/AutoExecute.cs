namespace Tessaroon.Client;

/// <summary>Calls back when its delay is over and when its duration is.</summary>
public sealed class AutoExecute : AutoRun
{
    private Action? m_startAction, m_finishAction;

    public void Play(Action? onStart, Action? onFinish)
    {
        m_startAction = onStart;
        m_finishAction = onFinish;
        Play();
    }

    protected override void OnPlayStart() => EventHelper.Do(m_startAction);

    protected override void OnPlayEnd() => EventHelper.Do(m_finishAction);
}
