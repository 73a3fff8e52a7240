namespace Tessaroon.Client;

/// <summary>The RC4 stream cipher. It is broken, and no connection of the game uses it.</summary>
public sealed class RC4
{
    private readonly byte[] state = [.. Enumerable.Range(0, 256).Select(value => (byte)value)];
    private byte i, j;

    public RC4(byte[] key)
    {
        byte other = 0;
        for (var at = 0; at < state.Length; at++)
        {
            other += (byte)(state[at] + key[at % key.Length]);
            Utility.Swap(ref state[at], ref state[other]);
        }
    }

    /// <summary>Works in place, and goes on with the key stream of earlier calls. A negative end is that of the array.</summary>
    public void Crypt(byte[] pt, int start, int end)
    {
        for (var at = start; at < (end < 0 ? pt.Length : end); at++)
        {
            j += state[++i];
            Utility.Swap(ref state[i], ref state[j]);
            pt[at] ^= state[(byte)(state[i] + state[j])];
        }
    }
}
