namespace Game;

public class WindowManager : Singleton<WindowManager>
{
    public void ChangeCountForValueBar(int index, int count) { }
}
