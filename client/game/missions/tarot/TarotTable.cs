namespace Tessaroon.Client;

/// <summary>The cards of a draw in rows of three, and the films on them: the shuffle and the light that runs to the drawn card.</summary>
public sealed class TarotTable : Component
{
    private const int Columns = 3, Deals = 3;
    private const int ShuffleSound = 8, StepSound = 2019, TurnSound = 2022;
    private const float GatherSeconds = 0.4f, DealSeconds = 0.2f, DealWidth = 170;

    private static readonly Vector2 Pitch = new(288, 412);

    /// <summary>The frame of light.</summary>
    public Transform? transImg;

    private readonly List<TarotDrawCardItem> cards = [];
    private int count;

    /// <summary>Somebody tapped a card that lies face down.</summary>
    public event Action? BackTapped;

    /// <summary>The card of position 1 comes first.</summary>
    public IEnumerable<TarotDrawCardItem> Cards => cards.Take(count);

    /// <summary>The wait after a stop of the light, from 1: it gathers speed and slows down again.</summary>
    public static float calIntervalTime(int curIndex, float initTime, float changeTime, int totalIndex) =>
        initTime - changeTime / 2 * MathF.Cos((float)(Math.PI * curIndex / totalIndex) - 1);

    /// <summary>A wait that grows in steps instead. The game does not use it; a patch may.</summary>
    [Uncalled]
    public static float calIntervalTime2(int curIndex, float initTime, float changeTime, int totalIndex)
    {
        var half = totalIndex / 2;
        return half == 0 ? initTime : initTime + changeTime / 2 * (curIndex / half);
    }

    /// <summary>The places that the light visits: whole rounds over the closed cards, then on to the drawn one.</summary>
    public static List<int> StopsOf(List<int> closed, int drawn)
    {
        var rounds = ConfTarotAnimation.Get(closed.Count)?.roundNum ?? 1;
        return [.. Enumerable.Repeat(closed, Math.Max(0, rounds)).SelectMany(round => round), .. closed.Where(place => place <= drawn)];
    }

    public void Lay(int cardCount)
    {
        count = cardCount;
        while (cards.Count < count)
        {
            var card = TarotDrawCardItem.GetItem(SceneObject);
            card.bgButton.Clicked += () => BackTapped?.Invoke();
            cards.Add(card);
        }

        foreach (var (index, card) in cards.Index())
        {
            card.SceneObject.Active = index < count;
            card.LayDown(PlaceOf(index));
        }

        transImg?.SceneObject.Active = false;
    }

    public Sequence Shuffle(IOwner owner)
    {
        var film = new Sequence(owner).Call(() => SoundManager.Instance.PlaySound(TurnSound));
        foreach (var card in Cards) film.Join(card.Rotation(owner, card.SetReverseSide));
        MoveAll(_ => Vector2.Zero, GatherSeconds);
        for (var deal = 0; deal < Deals; deal++)
        {
            var turn = deal;
            film.Call(() => SoundManager.Instance.PlaySound(ShuffleSound));
            MoveAll(index => new((index + turn) % 2 == 0 ? DealWidth : -DealWidth, (index - count / 2) * 14), DealSeconds);
            MoveAll(_ => Vector2.Zero, DealSeconds);
        }

        MoveAll(PlaceOf, GatherSeconds);
        return film;

        void MoveAll(Func<int, Vector2> placeOf, float seconds)
        {
            film.Wait(0);
            foreach (var (index, card) in Cards.Index()) film.Join(card.Transform.MoveLocal(placeOf(index), seconds).Eased(Ease.InOutSine));
        }
    }

    /// <param name="stops">Of the light, which may be none.</param>
    /// <param name="onEdge">Gives the card its face.</param>
    public Sequence Reveal(IOwner owner, List<int> stops, int drawn, Action onEdge)
    {
        var film = new Sequence(owner);
        foreach (var (index, stop) in stops.Index())
            film.Call(() => Light(stop)).Wait(calIntervalTime(index + 1, 0.15f, 0.15f, stops.Count));
        return film
            .Call(() => transImg?.SceneObject.Active = false)
            .Call(() => SoundManager.Instance.PlaySound(TurnSound))
            .Call(cards[drawn].PlayClaimedEffect)
            .Append(cards[drawn].Rotation(owner, onEdge));
    }

    private void Light(int place)
    {
        SoundManager.Instance.PlaySound(StepSound);
        transImg?.SceneObject.Active = true;
        transImg?.LocalPosition = PlaceOf(place);
    }

    private Vector2 PlaceOf(int index)
    {
        var rows = (count + Columns - 1) / Columns;
        var row = index / Columns;
        var inRow = Math.Min(Columns, count - row * Columns);
        return Pitch * new Vector2(index % Columns - (inRow - 1) / 2f, (rows - 1) / 2f - row);
    }
}
