namespace Tessaroon.Client.Tests;

/// <summary>A test of the booted game without a server. What the game would send is kept and not answered.</summary>
public abstract class ShellTest : ClientTest
{
    /// <param name="player">Who has logged in, if anybody.</param>
    protected ShellTest(MadeUpPlayer? player = null)
    {
        Shell.Boot();
        player?.LogIn();
        Net.SendWait = (request, _) => Sent.Add(request);
        Device.Browser = OpenedPages.Add;
    }

    protected List<msg_base> Sent { get; } = [];

    /// <summary>What the game has handed to the browser.</summary>
    protected List<Uri> OpenedPages { get; } = [];
}
