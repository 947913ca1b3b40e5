namespace Content;

/// <summary>Shows one of two pictures, and the other after each click: for a choice that is a picture itself, where no <see cref="Switch"/> fits.</summary>
public sealed class ChangeImageButtonComponent : Component
{
    public bool isFirstImage = true;
    public required Image firstImage, secondImage;

    private bool isImageSelected;

    public void ChangeImage() => Choose(!firstImage.Node.IsOn);

    public void ChangeImage(bool useFirstImage)
    {
        Choose(useFirstImage);
        isImageSelected = true;
    }

    protected override void Wake()
    {
        Node.Need<Button>().Clicked += _ => ChangeImage();
        if (!isImageSelected)
            ChangeImage(isFirstImage);
    }

    private void Choose(bool first)
    {
        firstImage.Node.IsOn = first;
        secondImage.Node.IsOn = !first;
    }
}
