namespace Tessaroon.Client.Tests;

/// <summary>Some items, and the steps that tests of the bag share.</summary>
public abstract class BagTest : PopUpTest
{
    protected const int SmallSip = 3001, Coffee = 4001, Juice = 4002, BreadSack = 6001, IronCrate = 6002;
    protected const int BreadClock = 7001, DoubleDay = 7005, DrowsyDart = 8001, Twigs = 9001;

    protected IEnumerable<(int Item, int Count)> Uses => Sent.OfType<CSItemUse>().Select(use => (use.sn, use.count));

    protected static void Receive(SCItemChange change) => new SCItemHandler().OnSCItemChange(change);

    protected void Tap(SceneObject? target)
    {
        Hand.Tap(target!);
        Host.StepSeconds(0.4f);
    }
}
