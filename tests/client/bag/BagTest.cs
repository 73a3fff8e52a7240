/*
 * Lets tests of the bag read the use requests sent so far, apply an item change through its
 * message handler, and tap something with 0.4 seconds for the window to react.
 */
namespace Tessaroon.Client.Tests;

/// <summary>The steps that tests of the bag share.</summary>
public abstract class BagTest : PopUpTest
{
    protected IEnumerable<(int Item, int Count)> Uses => Sent.OfType<CSItemUse>().Select(use => (use.sn, use.count));

    protected static void Receive(SCItemChange change) => new SCItemHandler().OnSCItemChange(change);

    protected void Tap(SceneObject? target)
    {
        Hand.Tap(target!);
        Host.StepSeconds(0.4f);
    }
}
