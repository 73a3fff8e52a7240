namespace Tessaroon.Art;

/// <summary>
/// The mixing desk: a tape for every part of the band, and one hall for all of them. Levels are decibels of heard
/// loudness while a part plays: 0 is the leading voice, whatever instrument has it.
/// </summary>
public sealed class Desk(double loopSeconds)
{
    private readonly List<(Tape Tape, double Level, double Hall)> channels = [];

    public Tape Channel(double level, double hall)
    {
        var tape = new Tape(loopSeconds);
        channels.Add((tape, level, hall));
        return tape;
    }

    public void MixTo(Tape target, double hallSeconds)
    {
        var send = target.Blank();
        foreach (var (tape, level, hall) in channels)
        {
            var gain = Math.Pow(10, (level - Loudness.Of(tape)) / 20);
            target.Add(tape, gain);
            send.Add(tape, gain * hall);
        }
        target.Add(Reverb.Of(send, hallSeconds));
    }
}
