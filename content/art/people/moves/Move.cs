namespace Tessaroon.Art;

/// <summary>A movement: rows of joint values (see <see cref="Joint"/>), evenly spread over its time.</summary>
public sealed record Move(string Name, float Seconds, bool Loops, params float[][] Rows)
{
    /// <summary>The pose at a moment, eased between the two rows around it.</summary>
    public float[] At(float seconds)
    {
        var steps = Loops ? Rows.Length : Rows.Length - 1;
        var place = seconds / Seconds * steps;
        place = Loops ? (place % steps + steps) % steps : Math.Clamp(place, 0, steps);
        var (from, to) = (Rows[(int)place % Rows.Length], Rows[Math.Min((int)place + 1, steps) % Rows.Length]);
        var part = place - (int)place;
        part = part * part * (3 - 2 * part);
        return [.. from.Zip(to, (a, b) => a + (b - a) * part)];
    }
}
