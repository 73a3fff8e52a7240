[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tessaroon.Game.Tests;

/// <summary>A test with a <see cref="TestPlayer"/> who has just come into a new city.</summary>
public abstract class GameTest : IDisposable
{
    /// <param name="enters">False for a test of the way there, which starts the game itself.</param>
    /// <param name="feature">Runs besides the server's own.</param>
    protected GameTest(bool enters = true, IFeature? feature = null, bool hasTutorial = false)
    {
        Player = new(TestServer.With(feature, hasTutorial));
        if (enters) Player.Enter();
    }

    protected TestPlayer Player { get; }

    public virtual void Dispose()
    {
        Player.Dispose();
        GC.SuppressFinalize(this);
    }
}
