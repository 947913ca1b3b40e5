namespace Content;

/// <summary>Buys something, and looks different when that costs nothing.</summary>
public class BuyPackageButton : CustomButton
{
    public List<Node> objectsToEnableOnFreeButton = [], objectsToDisableOnFreeButton = [];

    /// <summary>Shown whenever it is locked.</summary>
    public List<Node> defaultObjects = [];
    public Label? text;

    private bool isFree;

    public bool IsFree
    {
        set
        {
            isFree = value;
            if (!IsLocked)
                UpdateFreeObjects(value);
        }
    }

    public override void Lock()
    {
        base.Lock();
        UpdateFreeObjects(isFree: false);
        Switch(defaultObjects, true);
    }

    public override void Unlock()
    {
        base.Unlock();
        UpdateFreeObjects(isFree);
    }

    public void UpdateFreeObjects(bool isFree)
    {
        Switch(objectsToEnableOnFreeButton, isFree);
        Switch(objectsToDisableOnFreeButton, !isFree);
    }

    private static void Switch(List<Node> objects, bool isOn) => objects.ForEach(node => node.IsOn = isOn);
}
