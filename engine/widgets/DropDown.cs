namespace Tessaroon.Engine;

/// <summary>Shows one of several texts, and on a tap all of them in a list that lies over everything else.</summary>
public class DropDown : Selectable, IClickReceiver, IKeyReceiver, IMoveReceiver
{
    private int chosen;
    private DropDownList? list;

    /// <summary>With the new index, on every real change, by tap or from code.</summary>
    public event Action<int>? Changed;

    public Text? Caption { get; set; }

    /// <summary>
    /// A child that is switched off, copied for each opening. The <see cref="Toggle"/> in it, with a text, is the pattern of a row.
    /// With a <see cref="ScrollView"/> in it, its height is the most that the list may have.
    /// </summary>
    public SceneObject? Menu { get; set; }

    /// <summary>Assign a new array to change them.</summary>
    public string[] Options
    {
        get;
        set
        {
            field = value;
            Close();
            ShowCaption();
        }
    } = [];

    /// <summary>The index of the chosen option; 0 while there are none.</summary>
    public int Value
    {
        get => Math.Clamp(chosen, 0, Math.Max(Options.Length - 1, 0));
        set
        {
            var before = Value;
            SetSilently(value);
            if (Value != before) Changed.Raise(Value);
        }
    }

    public bool IsOpen => list.IsAlive;

    /// <summary>Sets the value without raising <see cref="Changed"/>.</summary>
    public void SetSilently(int value)
    {
        chosen = value;
        ShowCaption();
    }

    public void ClearListeners() => Changed = null;

    public void Open()
    {
        if (IsOpen || !IsUsable || Options.Length == 0) return;
        if (Menu?.GetBelow<Toggle>(inactiveToo: true) is null)
        {
            EngineLog.Error($"{this} cannot open: it needs a menu with a toggle in it");
            return;
        }

        TakeFocus();
        list = DropDownList.Open(this, Menu);
    }

    public void Close()
    {
        list?.SceneObject.DestroyNow();
        list = null;
    }

    public virtual void OnPointerClick(PointerEvent pointer) => Open();

    public bool OnKey(KeyStroke stroke)
    {
        if (!IsOpen || stroke.Key is not (Key.Escape or Key.Enter)) return false;
        Close();
        return true;
    }

    public void OnMove(Vector2 direction)
    {
        if (!IsUsable) return;
        Value -= (int)direction.Y;
        list?.ShowChoice();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowCaption();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Close();
    }

    private void ShowCaption() => Caption?.Value = Options.Length > 0 ? Options[Value] : "";
}
