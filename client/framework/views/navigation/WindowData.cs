namespace Tessaroon.Client;

/// <summary>A navigator's record of one registered window.</summary>
public class WindowData
{
    public int Id { get; set; }
    public int Level { get; set; } = 1;

    /// <summary>Only windows of one group cover each other.</summary>
    public int LevelGroup { get; set; } = 1;

    public WindowState State { get; set; } = WindowState.Closed;
    public string ResourceId { get; set; } = "";
    public string ResourcePath { get; set; } = "";

    /// <summary>The class, or the ids of a group's members; after the first use, the window itself.</summary>
    public object? Content { get; set; }

    public object? Data { get; set; }
    public AlignType Align { get; set; }
    public bool HasModal { get; set; }
    public bool ManualCloseOnly { get; set; }
    public bool ModalAutoHide { get; set; }

    /// <summary>For the pending opening; null is the navigator's container.</summary>
    public Transform? Parent { get; set; }

    /// <summary>The window that stays on the screen until this one opens.</summary>
    public int Replaced { get; set; } = WindowNavigator.None;

    /// <summary>The members of a group.</summary>
    public int[]? FullList { get; set; }

    /// <summary>The members that can be chosen, in the order of <see cref="FullList"/>.</summary>
    public ListCollection<int>? OpenList { get; set; }

    /// <summary>The class comes from the patch, under <see cref="hotClassName"/>.</summary>
    public bool isHot { get; set; }

    public string hotClassName { get; set; } = "";

    public bool IsOpen => State == WindowState.Open;
    public bool IsLoading => State == WindowState.Loading;
    public bool IsPreparing => State == WindowState.Prepared;
    public bool IsActive => State != WindowState.Closed;

    public virtual void Inject(
        int id, object content, AlignType align, bool hasModal, bool modalAutoHide, bool manualCloseOnly,
        string resourceId, string resourcePath, int level, bool isHot, string hotClassName)
    {
        Id = id;
        Content = content;
        Align = align;
        Level = level;
        HasModal = hasModal;
        ModalAutoHide = modalAutoHide;
        ManualCloseOnly = manualCloseOnly;
        ResourceId = resourceId;
        ResourcePath = resourcePath;
        this.isHot = isHot;
        this.hotClassName = hotClassName;
        if (content is int[] members)
        {
            FullList = members;
            OpenList = [];
        }
    }
}
