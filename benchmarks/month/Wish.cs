using Utils;

namespace Tessaroon.Benchmarks;

/// <summary>Something that a player could do now, and the seconds that it takes a person.</summary>
internal readonly record struct Wish(msg_base Request, int Seconds = 5);
