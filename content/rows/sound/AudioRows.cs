namespace Tessaroon.Rows;

/// <summary>Which sound each audio id is. The files are levelled against each other already, so most play at full volume.</summary>
internal sealed class AudioRows : RowSet
{
    // What a sound does while a copy of it still sounds.
    private const int Overlaps = 0, Restarts = 1, Yields = 2;

    protected override void Write()
    {
        Music(2001, "music-city");
        Music(2030, "music-battle");
        Sound(8, "shuffle", Restarts);
        Sound(2002, "click");
        Sound(2003, "reward-4", Restarts);
        Sound(2004, "confirm");

        // Icons land in dozens, on a slow machine many in one frame. Their copies would add up to a bang.
        Sound(2006, "harvest-short", Restarts);
        Sound(2007, "whoosh", Restarts);
        Sound(2008, "grow-step");
        Sound(2009, "grow-final", Restarts);
        Sound(2010, "level-up", Restarts);
        Sound(2011, "build-start", Restarts);
        Sound(2013, "build-done", Restarts);
        Sound(2014, "reward-3");
        Sound(2015, "reward-4");

        // Also every plain reward cell appears with this one, many in a row.
        Sound(2016, "harvest");
        Sound(2017, "token-count", Yields);
        Sound(2019, "click", volume: 50);
        Sound(2020, "shuffle", Yields);
        Sound(2021, "reward-5", Restarts);
        Sound(2022, "card-flip");
        Sound(2023, "spell");
        Sound(2024, "level-up", Restarts);
        Sound(2026, "bird", Yields);
        Sound(2031, "hit-soft");
        Sound(2032, "hit-hard");
        Sound(2033, "heal");
        Sound(2034, "victory", Restarts);
        Sound(2035, "defeat", Restarts);
        Sound(2036, "back");
        Sound(2037, "window-open", Restarts);
        Sound(2038, "error", Restarts);
        Sound(2039, "bell", Yields);
        Sound(3001, "war-revive");
        Sound(3002, "war-log");
    }

    private void Music(int id, string file) =>
        Add(new ConfAudio { sn = id, type = "Music", name = file, fileName = file, soundValue = 100, loop = 1 });

    private void Sound(int id, string file, int whileSounding = Overlaps, int volume = 100) =>
        Add(new ConfAudio { sn = id, type = "Sound", name = file, fileName = file, soundValue = volume, addSelf = whileSounding });
}
